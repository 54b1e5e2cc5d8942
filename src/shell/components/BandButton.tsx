import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  type DimensionValue,
} from 'react-native';

import { config, FittingText } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { useSpringIn } from './useSpringIn';

const looks = {
  /** The only button in its `BottomBand`. */
  single: {
    height: 50,
    frame: { paddingHorizontal: 16, borderRadius: 15, backgroundColor: brand.aqua },
    label: { fontSize: getResponsiveFontSize('medium') },
    pressed: { opacity: 0.8 },
    busy: { opacity: 0.7 },
  },
  /** Of two buttons, the one that most riders will choose. */
  primary: {
    height: 40,
    frame: { borderRadius: 10, backgroundColor: brand.coral },
    label: { fontSize: getResponsiveFontSize('label') },
    pressed: { opacity: 0.8 },
    busy: {},
  },
  secondary: {
    height: 40,
    frame: { borderRadius: 10, borderWidth: 2, borderColor: brand.blue },
    label: { fontSize: getResponsiveFontSize('label'), color: brand.blue, fontWeight: '400' },
    pressed: { opacity: 0.6 },
    busy: {},
  },
} as const;

type BandButtonProps = {
  text: string;
  onPress?: () => void;
  look: keyof typeof looks;
  backgroundColor?: string;
  width?: DimensionValue;
  isBusy?: boolean;
  isDisabled?: boolean;
  /** The label springs into place whenever this changes; usually its text. */
  springsWith?: string;
  /** Pictures after the text. */
  children?: ReactNode;
};

/** The button grows with the phone's text size, up to this factor. */
const MAX_GROWTH = 1.5;

/** A button on the white card of a `BottomBand`. */
export function BandButton({
  text,
  onPress,
  look,
  backgroundColor,
  width = '80%',
  isBusy = false,
  isDisabled = false,
  springsWith = text,
  children,
}: BandButtonProps) {
  const { fontScale } = useWindowDimensions();
  const springIn = useSpringIn(springsWith);
  const { height, frame, label, pressed, busy } = looks[look];
  const minHeight = height * Math.max(1, Math.min(MAX_GROWTH, fontScale));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-busy={isBusy}
      hitSlop={4}
      disabled={isDisabled || isBusy}
      onPress={onPress}
      style={state => [
        styles.button,
        frame,
        { width, minHeight },
        backgroundColor !== undefined && { backgroundColor },
        state.pressed && pressed,
        isBusy && busy,
        isDisabled && styles.disabled,
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color="white" />
      ) : (
        <Animated.View style={[styles.content, springIn]}>
          <FittingText
            allowFontScaling={false}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[styles.label, label]}
          >
            {text}
          </FittingText>
          {children}
        </Animated.View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  disabled: { backgroundColor: '#D1D1D1', opacity: 0.7 },
  content: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: config.tokens.space['$2.5'],
  },
  label: { flexShrink: 1, color: 'white', fontFamily: 'MontserratSemiBold' },
});
