import {
  Animated,
  Easing,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useLoop } from '@/theme';

type ShimmerProps = {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

/** A pulsing block in the place of something that is still loading. */
export function Shimmer({ width, height, borderRadius = 4, style }: ShimmerProps) {
  const opacity = useLoop(2_000).interpolate(pulse);
  return (
    <Animated.View
      style={[{ width, height, borderRadius, opacity, backgroundColor: '#E0E0E0' }, style]}
    />
  );
}

const ease = Easing.bezier(0.4, 0, 0.6, 1);
const moments = Array.from({ length: 21 }, (_, index) => index / 20);

/** From 0.3 up to 0.6 and back. */
const pulse = {
  inputRange: moments,
  outputRange: moments.map(moment => 0.3 + 0.3 * ease(1 - Math.abs(2 * moment - 1))),
};
