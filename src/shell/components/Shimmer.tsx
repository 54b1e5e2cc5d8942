import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

type ShimmerProps = {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

/** A pulsing block in the place of something that is still loading. */
export function Shimmer({ width, height, borderRadius = 4, style }: ShimmerProps) {
  return <Animated.View style={[pulse, { width, height, borderRadius }, style]} />;
}

const pulse = {
  backgroundColor: '#E0E0E0',
  animationName: { from: { opacity: 0.3 }, to: { opacity: 0.6 } },
  animationDuration: '1000ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: cubicBezier(0.4, 0, 0.6, 1),
} as const;
