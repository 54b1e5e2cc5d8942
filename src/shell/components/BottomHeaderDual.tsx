import {
  ActivityIndicator,
  Animated,
  Dimensions,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
} from 'react-native';

import { Row, type StackProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { buttonWidthIn } from './bottomHeaderLayout';
import { HeaderStrip } from './HeaderStrip';
import { useSpringIn } from './useSpringIn';

type BottomHeaderDualProps = {
  headerText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
  /** Leaves out the lines beside the title. */
  onlyShowText?: boolean;
  isLoadingPrimary?: boolean;
  primaryButtonDisabled?: boolean;
  showOnlyPrimaryButton?: boolean;
  primaryButtonBackgroundColor?: ColorValue;
  secondaryButtonBackgroundColor?: ColorValue;
  secondaryButtonBorderColor?: ColorValue;
  secondaryButtonTextColor?: ColorValue;
  buttonWidth?: string | number;
  buttonGap?: StackProps['gap'];
};

const windowWidth = Dimensions.get('window').width;
const BUTTON_HEIGHT = 40;
const MOST_GROWTH = 1.5;

export function BottomHeaderDual({
  headerText = 'Rental Details',
  primaryButtonText = 'I Agree',
  secondaryButtonText = 'Disagree',
  onPrimaryButtonPress,
  onSecondaryButtonPress,
  onlyShowText = false,
  isLoadingPrimary = false,
  primaryButtonDisabled = false,
  showOnlyPrimaryButton = false,
  primaryButtonBackgroundColor = '#F57E75',
  secondaryButtonBackgroundColor = 'transparent',
  secondaryButtonBorderColor = '#4587C7',
  secondaryButtonTextColor = '#4587C7',
  buttonWidth = '35%',
  buttonGap = '$11',
}: BottomHeaderDualProps) {
  const { fontScale } = useWindowDimensions();
  const primaryLabel = useSpringIn(primaryButtonText);
  const secondaryLabel = useSpringIn(secondaryButtonText);

  const buttonSize = {
    width: showOnlyPrimaryButton ? windowWidth * 0.8 : buttonWidthIn(windowWidth, buttonWidth),
    minHeight: Math.max(BUTTON_HEIGHT, BUTTON_HEIGHT * Math.min(MOST_GROWTH, fontScale)),
  };

  return (
    <View style={styles.band}>
      <HeaderStrip title={headerText} onlyShowText={onlyShowText} />

      <Row gap={showOnlyPrimaryButton ? 0 : buttonGap} style={styles.card}>
        {!showOnlyPrimaryButton && (
          <Pressable
            accessibilityRole="button"
            hitSlop={4}
            onPress={onSecondaryButtonPress}
            style={({ pressed }) => [
              styles.button,
              buttonSize,
              {
                backgroundColor: secondaryButtonBackgroundColor,
                borderColor: secondaryButtonBorderColor,
                borderWidth: 2,
              },
              pressed && { opacity: 0.6 },
            ]}
          >
            <Animated.Text
              {...labelProps}
              style={[
                styles.label,
                { color: secondaryButtonTextColor, fontWeight: '400' },
                secondaryLabel,
              ]}
            >
              {secondaryButtonText}
            </Animated.Text>
          </Pressable>
        )}
        <Pressable
          accessibilityRole="button"
          aria-label={primaryButtonText}
          aria-busy={isLoadingPrimary}
          hitSlop={4}
          disabled={primaryButtonDisabled || isLoadingPrimary}
          onPress={onPrimaryButtonPress}
          style={({ pressed }) => [
            styles.button,
            buttonSize,
            { backgroundColor: primaryButtonBackgroundColor },
            pressed && { opacity: 0.8 },
            primaryButtonDisabled && styles.disabled,
          ]}
        >
          {isLoadingPrimary ? (
            <ActivityIndicator size="small" color="white" />
          ) : (
            <Animated.Text {...labelProps} style={[styles.label, primaryLabel]}>
              {primaryButtonText}
            </Animated.Text>
          )}
        </Pressable>
      </Row>
    </View>
  );
}

const labelProps = {
  allowFontScaling: false,
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  minimumFontScale: 0.7,
};

const styles = StyleSheet.create({
  band: { minHeight: 120, overflow: 'hidden', backgroundColor: brand.ink },
  card: {
    justifyContent: 'center',
    paddingTop: 16,
    paddingBottom: 18,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'white',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    borderRadius: 10,
  },
  disabled: { backgroundColor: '#D1D1D1', opacity: 0.7 },
  label: {
    color: 'white',
    fontFamily: 'MontserratSemiBold',
    fontSize: getResponsiveFontSize('label'),
  },
});
