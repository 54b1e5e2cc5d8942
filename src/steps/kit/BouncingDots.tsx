import { Animated, StyleSheet, View, type ColorValue } from 'react-native';

import { useLoop } from '@/theme';

const BOUNCE_MS = 800;
const BETWEEN_DOTS_MS = 200;

type BouncingDotsProps = { color: ColorValue; gap: number; padding: number };

/** Three dots that hop one after the other while something is under way. */
export function BouncingDots({ color, gap, padding }: BouncingDotsProps) {
  return (
    <View style={[styles.row, { gap, padding }]}>
      {[0, 1, 2].map(place => (
        <Dot key={place} color={color} delayMs={place * BETWEEN_DOTS_MS} />
      ))}
    </View>
  );
}

function Dot({ color, delayMs }: { color: ColorValue; delayMs: number }) {
  const translateY = useLoop(BOUNCE_MS, { delayMs }).interpolate(bounce);
  return (
    <Animated.View style={[styles.dot, { backgroundColor: color, transform: [{ translateY }] }]} />
  );
}

const moments = Array.from({ length: 17 }, (_, index) => index / 16);

/** Up by 6 and down again, slow at both ends. */
const bounce = {
  inputRange: moments,
  outputRange: moments.map(moment => -3 * (1 - Math.cos(2 * Math.PI * moment))),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
