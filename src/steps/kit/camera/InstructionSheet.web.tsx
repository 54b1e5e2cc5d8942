import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { draggable } from '@/shell/components/SheetHandle';
import { nativeDriver } from '@/theme';

import type { InstructionSheetProps } from './InstructionSheet.types';
import { SheetHeader, SheetInstruction, sheetLayout, SPRING_CONFIG } from './sheetParts';
import { opensOnRelease } from './sheetRelease';

/** The sheet in browsers, without Reanimated and Gesture Handler, which would be a large download. */
export function InstructionSheet(props: InstructionSheetProps) {
  const { onExpandedChange, captureButton } = props;
  const bottom = useBottomInset();
  const { expandedHeight, collapsedHeight, styles } = sheetLayout(bottom);
  const [isExpanded, setExpanded] = useState(props.isExpanded ?? true);
  const restingHeight = isExpanded ? expandedHeight : collapsedHeight;
  const [height] = useState(() => new Animated.Value(restingHeight));

  const heightAt = (dy: number) =>
    Math.min(Math.max(restingHeight - dy, collapsedHeight), expandedHeight);

  function settle(dy: number, velocityY: number) {
    const opens = opensOnRelease({
      height: heightAt(dy),
      collapsedHeight,
      expandedHeight,
      velocityY,
    });
    setExpanded(opens);
    Animated.spring(height, {
      toValue: opens ? expandedHeight : collapsedHeight,
      ...SPRING_CONFIG,
      ...nativeDriver,
    }).start();
    onExpandedChange?.(opens);
  }

  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => height.setValue(heightAt(dy)),
    // `vy` is in points per millisecond.
    onPanResponderRelease: (_, { dy, vy }) => settle(dy, vy * 1_000),
    onPanResponderTerminate: (_, { dy }) => settle(dy, 0),
  });

  const interpolate = (outputRange: number[]) =>
    height.interpolate({
      inputRange: [collapsedHeight, expandedHeight],
      outputRange,
      extrapolate: 'clamp',
    });

  return (
    <>
      <Animated.View
        style={[
          styles.captureButton,
          { transform: [{ translateY: interpolate([expandedHeight - collapsedHeight, 0]) }] },
        ]}
      >
        {captureButton}
      </Animated.View>
      <Animated.View
        {...drag.panHandlers}
        style={[
          styles.sheet,
          { transform: [{ translateY: Animated.subtract(expandedHeight, height) }] },
          draggable,
        ]}
      >
        <SheetHeader {...props} />
        <Animated.View
          style={[
            styles.content,
            {
              opacity: interpolate([0, 1]),
              transform: [{ translateY: interpolate([20, 0]) }],
            },
          ]}
        >
          <SheetInstruction {...props} />
        </Animated.View>
      </Animated.View>
    </>
  );
}
