import { Animated, StyleSheet, View, type ColorValue } from 'react-native';

import { useLoop } from '@/theme';

const BOUNCE_MS = 800;
const BETWEEN_DOTS_MS = 200;

type DotProps = { color: ColorValue; size?: number; isMoving?: boolean };
type BouncingDotsProps = DotProps & { gap: number; padding: number };

/** A loading indicator: three dots that bounce one after the other. */
export function BouncingDots({ gap, padding, ...dot }: BouncingDotsProps) {
  return (
    <View style={[styles.row, { gap, padding }]}>
      {[0, 1, 2].map(place => (
        <Dot key={place} {...dot} delayMs={place * BETWEEN_DOTS_MS} />
      ))}
    </View>
  );
}

function Dot({ color, size = 8, isMoving = true, delayMs }: DotProps & { delayMs: number }) {
  const translateY = useLoop(BOUNCE_MS, { delayMs, isRunning: isMoving }).interpolate(bounce);
  const look = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  return <Animated.View style={[look, { transform: [{ translateY }] }]} />;
}

const moments = Array.from({ length: 17 }, (_, index) => index / 16);

/** Up by 6 and down again, slow at both ends. */
const bounce = {
  inputRange: moments,
  outputRange: moments.map(moment => -3 * (1 - Math.cos(2 * Math.PI * moment))),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
