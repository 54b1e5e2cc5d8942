import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets, type Edge } from 'react-native-safe-area-context';

// Smaller ones are the slim handle of gesture navigation, which content may run under.
const LEAST_BUTTON_BAR = 30;

type Sides = {
  includeTop?: boolean;
  includeBottom?: boolean;
  includeLeft?: boolean;
  includeRight?: boolean;
};

export function AdaptiveSafeAreaView({
  children,
  style,
  ...sides
}: Sides & { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeAreaView style={style} edges={edgesToKeepClear(sides, bottom)}>
      {children}
    </SafeAreaView>
  );
}

export function edgesToKeepClear(
  { includeTop = false, includeBottom = true, includeLeft = true, includeRight = true }: Sides,
  bottomInset: number,
) {
  const edges: Edge[] = [];
  if (includeTop) edges.push('top');
  if (includeLeft) edges.push('left');
  if (includeRight) edges.push('right');
  if (includeBottom && bottomInset >= LEAST_BUTTON_BAR) edges.push('bottom');
  return edges;
}
