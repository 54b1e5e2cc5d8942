import {
  Animated,
  PanResponder,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { nativeDriver } from '@/theme';

import { draggable, SheetHandle } from './SheetHandle';

type DragStripProps = {
  /** How far the sheet is below its open position; follows the finger. */
  offset: Animated.Value;
  onDragDown: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The strip at the top of a sheet by which it is dragged down. */
export function DragStrip({ offset, onDragDown, style }: DragStripProps) {
  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > 80 || vy > 0.5) onDragDown();
      else springUp(offset);
    },
    onPanResponderTerminate: () => springUp(offset),
  });

  return (
    <View {...drag.panHandlers} style={[styles.strip, style]}>
      <SheetHandle />
    </View>
  );
}

export const springUp = (offset: Animated.Value) =>
  Animated.spring(offset, { toValue: 0, tension: 80, friction: 9, ...nativeDriver }).start();

const styles = StyleSheet.create({
  strip: { paddingTop: 2, paddingBottom: 6, ...draggable },
});
