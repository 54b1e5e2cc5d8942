import {
  Animated,
  Pressable,
  StyleSheet,
  type PressableStateCallbackType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useSpringIn } from '@/shell/components/useSpringIn';
import { config, FittingText, Row, Spinner, type Color } from '@/theme';
import { brand } from '@/theme/brand';
import { ACCESSIBILITY_CONFIG, getResponsiveFontSize } from '@/theme/textScaling';

import { BouncingDots } from './BouncingDots';

type ButtonOptions = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a loading indicator and takes no press. */
  isLoading?: boolean;
  backgroundColor?: Color;
  /** Also for the loading dots of the secondary button. */
  textColor?: Color;
  fontSize?: number;
};

type DualButtonGroupProps = {
  /** Filled, and twice as wide as the second one. */
  primaryButton: ButtonOptions & { loadingColor?: Color };
  /** Outlined, on the left. */
  secondaryButton?: ButtonOptions & { borderColor?: Color; borderWidth?: number };
  onlyPrimaryButton?: boolean;
  buttonHeight?: number;
  buttonSpacing?: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  primaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  primaryTextStyle?: StyleProp<TextStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
};

/** The large buttons at the foot of a step. */
export function DualButtonGroup({
  primaryButton,
  secondaryButton,
  onlyPrimaryButton = false,
  buttonHeight = 55,
  buttonSpacing = 8,
  borderRadius = 12,
  containerStyle,
  primaryButtonStyle,
  secondaryButtonStyle,
  primaryTextStyle,
  secondaryTextStyle,
}: DualButtonGroupProps) {
  const shape = { minHeight: buttonHeight, borderRadius };
  const {
    backgroundColor = brand.aqua,
    textColor = 'white',
    loadingColor = 'white',
  } = primaryButton;

  return (
    <Row width="100%" gap={buttonSpacing} style={containerStyle}>
      {secondaryButton && !onlyPrimaryButton && (
        <LargeButton
          {...secondaryButton}
          loadingIndicator={<CustomDotLoader color={secondaryButton.textColor} />}
          pressedOpacity={0.8}
          textStyle={[{ color: secondaryButton.textColor ?? brand.aqua }, secondaryTextStyle]}
          style={[
            shape,
            {
              flex: 1,
              backgroundColor: secondaryButton.backgroundColor ?? 'transparent',
              borderColor: secondaryButton.borderColor ?? brand.blue,
              borderWidth: secondaryButton.borderWidth ?? 2,
            },
            secondaryButtonStyle,
          ]}
        />
      )}
      <LargeButton
        {...primaryButton}
        loadingIndicator={<Spinner size="small" color={loadingColor} />}
        pressedOpacity={0.9}
        textStyle={[{ color: textColor }, primaryTextStyle]}
        style={[shape, { flex: 2, backgroundColor }, primaryButtonStyle]}
      />
    </Row>
  );
}

export function CustomDotLoader({ color = brand.aqua }: { color?: Color }) {
  const { $1: space } = config.tokens.space;
  return <BouncingDots color={color} gap={space} padding={space} />;
}

type LargeButtonProps = ButtonOptions & {
  loadingIndicator: React.ReactNode;
  pressedOpacity: number;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

function LargeButton({
  text,
  onPress,
  disabled = false,
  isLoading = false,
  fontSize = getResponsiveFontSize('button'),
  loadingIndicator,
  pressedOpacity,
  style,
  textStyle,
}: LargeButtonProps) {
  const springIn = useSpringIn(text);
  const isInert = disabled || isLoading;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-busy={isLoading}
      disabled={isInert}
      onPress={onPress}
      style={({ pressed, focused }: PressableStateCallbackType & { focused?: boolean }) => [
        styles.button,
        style,
        focused && { transform: [{ scale: 1.02 }] },
        pressed && { transform: [{ scale: 0.97 }], opacity: pressedOpacity },
        isInert && { opacity: 0.7 },
      ]}
    >
      {isLoading ? (
        loadingIndicator
      ) : (
        <Animated.View style={springIn}>
          <FittingText
            {...ACCESSIBILITY_CONFIG}
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.65}
            style={[styles.label, { fontSize }, textStyle]}
          >
            {text}
          </FittingText>
        </Animated.View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: config.tokens.space['$2.5'],
    paddingHorizontal: 8,
  },
  label: { fontFamily: 'MontserratSemiBold', textAlign: 'center' },
});
