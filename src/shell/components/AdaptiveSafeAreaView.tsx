import { createContext, use, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets, type Edge } from 'react-native-safe-area-context';

// A lower inset is the slim bar of gesture navigation, which content may run under.
const MIN_BUTTON_BAR_HEIGHT = 30;

type Sides = {
  includeTop?: boolean;
  includeBottom?: boolean;
  includeLeft?: boolean;
  includeRight?: boolean;
};

const IsBottomClear = createContext(false);

/** The height that the system's buttons cover, or 0 if an `AdaptiveSafeAreaView` around leaves it free. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return use(IsBottomClear) ? 0 : bottom;
}

export function AdaptiveSafeAreaView({
  children,
  style,
  ...sides
}: Sides & { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const edges = edgesToKeepClear(sides, useBottomInset());
  const isBottomClear = use(IsBottomClear) || edges.includes('bottom');
  return (
    <SafeAreaView style={style} edges={edges}>
      <IsBottomClear value={isBottomClear}>{children}</IsBottomClear>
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
  if (includeBottom && bottomInset >= MIN_BUTTON_BAR_HEIGHT) edges.push('bottom');
  return edges;
}
