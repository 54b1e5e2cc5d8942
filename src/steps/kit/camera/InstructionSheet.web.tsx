import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { draggable } from '@/shell/components/SheetHandle';
import { nativeDriver } from '@/theme';

import type { InstructionSheetProps } from './InstructionSheet.types';
import {
  SheetHeader,
  SheetInstruction,
  sheetLayout,
  SNAP_THRESHOLD,
  SPRING_CONFIG,
} from './sheetParts';
import { opensOnRelease } from './sheetRelease';

/** The same sheet without Reanimated and Gesture Handler, which would be a large download. */
export function InstructionSheet(props: InstructionSheetProps) {
  const { onExpandedChange, captureButton } = props;
  const bottom = useBottomInset();
  const { expanded, collapsed, ...styles } = sheetLayout(bottom);
  const [isExpanded, setExpanded] = useState(props.isExpanded ?? true);
  const restingHeight = isExpanded ? expanded : collapsed;
  const [height] = useState(() => new Animated.Value(restingHeight));

  const heightAt = (dy: number) => Math.min(Math.max(restingHeight - dy, collapsed), expanded);

  function release(dy: number, velocityY: number) {
    const opens = opensOnRelease({
      height: heightAt(dy),
      collapsed,
      expanded,
      velocityY,
      snapThreshold: SNAP_THRESHOLD,
    });
    setExpanded(opens);
    Animated.spring(height, {
      toValue: opens ? expanded : collapsed,
      ...SPRING_CONFIG,
      ...nativeDriver,
    }).start();
    onExpandedChange?.(opens);
  }

  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => height.setValue(heightAt(dy)),
    // `vy` is in points per millisecond.
    onPanResponderRelease: (_, { dy, vy }) => release(dy, vy * 1_000),
    onPanResponderTerminate: (_, { dy }) => release(dy, 0),
  });

  const along = (outputRange: number[]) =>
    height.interpolate({ inputRange: [collapsed, expanded], outputRange, extrapolate: 'clamp' });

  return (
    <>
      <Animated.View
        style={[styles.capture, { transform: [{ translateY: along([expanded - collapsed, 0]) }] }]}
      >
        {captureButton}
      </Animated.View>
      <Animated.View
        {...drag.panHandlers}
        style={[
          styles.sheet,
          { transform: [{ translateY: Animated.subtract(expanded, height) }] },
          draggable,
        ]}
      >
        <SheetHeader {...props} />
        <Animated.View
          style={[
            styles.content,
            { opacity: along([0, 1]), transform: [{ translateY: along([20, 0]) }] },
          ]}
        >
          <SheetInstruction {...props} />
        </Animated.View>
      </Animated.View>
    </>
  );
}
