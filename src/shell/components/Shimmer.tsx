import { useEffect } from 'react';
import {
  Animated,
  Easing,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { startLoop } from '@/theme';
import { brand } from '@/theme/brand';

type ShimmerProps = {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

// One animation for all blocks on the screen, since there may be dozens.
const progress = new Animated.Value(0);
let pulsingCount = 0;
let stopPulse: (() => void) | undefined;

const ease = Easing.bezier(0.4, 0, 0.6, 1);
const moments = Array.from({ length: 21 }, (_, index) => index / 20);

/** From 0.3 up to 0.6 and back. */
const pulsingOpacity = progress.interpolate({
  inputRange: moments,
  outputRange: moments.map(moment => 0.3 + 0.3 * ease(1 - Math.abs(2 * moment - 1))),
});

/** Returns the pulsing opacity. The animation runs while any component that uses it is mounted. */
function usePulse() {
  useEffect(() => {
    if (pulsingCount === 0) stopPulse = startLoop(progress, 2_000);
    pulsingCount += 1;
    return () => {
      pulsingCount -= 1;
      if (pulsingCount === 0) stopPulse?.();
    };
  }, []);
  return pulsingOpacity;
}

/** A pulsing block, as a placeholder for content that is still loading. */
export function Shimmer(props: ShimmerProps) {
  const opacity = usePulse();
  return <Animated.View style={[blockStyle(props), { opacity }]} />;
}

/** Pulses all `ShimmerBlock`s in it as one view, which takes less work than a `Shimmer` for each. */
export function ShimmerGroup({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const opacity = usePulse();
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}

export const ShimmerBlock = (props: ShimmerProps) => <View style={blockStyle(props)} />;

const blockStyle = ({ width, height, borderRadius = 4, style }: ShimmerProps) => [
  { width, height, borderRadius, backgroundColor: brand.line },
  style,
];
