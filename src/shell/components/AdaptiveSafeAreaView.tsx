import { createContext, use, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets, type Edge } from 'react-native-safe-area-context';

// A smaller inset is the slim bar of gesture navigation, which content may run under.
const MIN_BUTTON_BAR_HEIGHT = 30;

type Sides = {
  includeTop?: boolean;
  includeBottom?: boolean;
  includeLeft?: boolean;
  includeRight?: boolean;
};

/** Whether an outer `AdaptiveSafeAreaView` already keeps the bottom clear. */
const BottomClearContext = createContext(false);

/** How much of the content's lower edge the system's bar covers. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return use(BottomClearContext) ? 0 : bottom;
}

export function AdaptiveSafeAreaView({
  children,
  style,
  ...sides
}: Sides & { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const edges = edgesToKeepClear(sides, useBottomInset());
  const isBottomClear = use(BottomClearContext) || edges.includes('bottom');
  return (
    <SafeAreaView style={style} edges={edges}>
      <BottomClearContext value={isBottomClear}>{children}</BottomClearContext>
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
