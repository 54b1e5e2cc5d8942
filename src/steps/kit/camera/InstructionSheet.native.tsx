import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';

import type { InstructionSheetProps } from './InstructionSheet.types';
import {
  SheetHeader,
  SheetInstruction,
  sheetLayout,
  SNAP_THRESHOLD,
  SPRING_CONFIG,
} from './sheetParts';
import { opensOnRelease } from './sheetRelease';

/** A sheet that says what to photograph. The rider can drag it down. */
export function InstructionSheet(props: InstructionSheetProps) {
  const { isExpanded = true, onExpandedChange, captureButton } = props;
  const bottom = useBottomInset();
  const { expanded, collapsed, ...styles } = sheetLayout(bottom);
  const height = useSharedValue(isExpanded ? expanded : collapsed);
  const heightAtStart = useSharedValue(0);

  const handleRelease = (opens: boolean) => onExpandedChange?.(opens);

  const drag = Gesture.Pan()
    .onStart(() => heightAtStart.set(height.get()))
    .onUpdate(({ translationY }) =>
      height.set(clamp(heightAtStart.get() - translationY, collapsed, expanded)),
    )
    .onEnd(({ velocityY }) => {
      const opens = opensOnRelease({
        height: height.get(),
        collapsed,
        expanded,
        velocityY,
        snapThreshold: SNAP_THRESHOLD,
      });
      height.set(withSpring(opens ? expanded : collapsed, SPRING_CONFIG));
      scheduleOnRN(handleRelease, opens);
    });

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: expanded - height.get() }],
  }));
  const captureStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: expanded - clamp(height.get(), collapsed, expanded) }],
  }));
  const contentStyle = useAnimatedStyle(() => {
    const openness = interpolate(height.get(), [collapsed, expanded], [0, 1], 'clamp');
    return { opacity: openness, transform: [{ translateY: 20 * (1 - openness) }] };
  });

  return (
    <>
      <Animated.View style={[styles.capture, captureStyle]}>{captureButton}</Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.sheet, sheetStyle]}>
          <SheetHeader {...props} />
          <Animated.View style={[styles.content, contentStyle]}>
            <SheetInstruction {...props} />
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </>
  );
}
