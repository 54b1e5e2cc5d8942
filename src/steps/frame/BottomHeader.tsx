import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
} from 'react-native';

import type { EndRentalStepProps } from '@/catalogue/endRental.types';
import { HeaderStrip } from '@/shell/components/HeaderStrip';
import { useSpringIn } from '@/shell/components/useSpringIn';
import { config } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { ICON_COMPONENT_MAP } from '../iconComponentMap';
import { SlideNavigator } from './SlideNavigator';
import { SupportBanner } from './SupportBanner';

type BottomHeaderProps = {
  headerText?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  buttonBackgroundColor?: ColorValue;
  /** The current step's own text and pictures for the button. */
  stepButtonConfig?: EndRentalStepProps['buttonConfig'];
  showSupportBanner?: boolean;
  onSupportPress?: () => void;
  /** Arrows to turn pages in place of the button. */
  showSlideNavigator?: boolean;
  currentStep?: number;
  totalSteps?: number;
  onPrevious?: () => void;
  onNext?: () => void;
};

const BUTTON_HEIGHT = 50;

/** The bar at the bottom of a screen: a title, and the one button that leads on. */
export function BottomHeader({
  headerText = 'Rental Details',
  buttonText = 'Rent',
  onButtonPress,
  disabled = false,
  isLoading = false,
  buttonBackgroundColor = '#3EB6BC',
  stepButtonConfig,
  showSupportBanner = false,
  onSupportPress,
  showSlideNavigator = false,
  currentStep,
  totalSteps,
  onPrevious,
  onNext,
}: BottomHeaderProps) {
  const { fontScale } = useWindowDimensions();
  const springIn = useSpringIn(buttonText);
  const label = stepButtonConfig?.text || buttonText;
  const isInert = disabled || isLoading;

  return (
    <>
      {showSupportBanner && <SupportBanner onSupportPress={onSupportPress} />}
      <View style={styles.band}>
        <HeaderStrip
          title={headerText}
          fontFamily="MontserratBold"
          fontSize={getResponsiveFontSize('h5')}
        />
        <View style={styles.card}>
          {showSlideNavigator ? (
            <SlideNavigator
              height={60}
              currentStep={currentStep}
              totalSteps={totalSteps}
              onPrevious={onPrevious}
              onNext={onNext}
            />
          ) : (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={label}
              aria-busy={isLoading}
              disabled={isInert}
              onPress={onButtonPress}
              style={({ pressed }) => [
                styles.button,
                {
                  minHeight: BUTTON_HEIGHT * Math.max(1, Math.min(1.5, fontScale)),
                  backgroundColor: buttonBackgroundColor,
                },
                pressed && { opacity: 0.8 },
                isInert && { opacity: 0.7 },
              ]}
            >
              {isLoading ? (
                <ActivityIndicator size="small" color="white" />
              ) : (
                <Animated.View style={[styles.label, springIn]}>
                  <Animated.Text
                    allowFontScaling={false}
                    numberOfLines={1}
                    adjustsFontSizeToFit
                    minimumFontScale={0.7}
                    style={styles.text}
                  >
                    {label}
                  </Animated.Text>
                  {stepButtonConfig?.items.map(({ id, icon }) => {
                    const ItemIcon = ICON_COMPONENT_MAP[icon];
                    return <ItemIcon key={id} noText iconColor="white" />;
                  })}
                </Animated.View>
              )}
            </Pressable>
          )}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', minHeight: 120, backgroundColor: brand.navy },
  card: {
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 18,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'white',
  },
  button: {
    width: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 15,
  },
  label: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: config.tokens.space['$2.5'],
  },
  text: {
    flexShrink: 1,
    color: 'white',
    fontFamily: 'MontserratSemiBold',
    fontSize: getResponsiveFontSize('medium'),
  },
});
