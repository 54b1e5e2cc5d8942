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
import { SheetHeader, SheetInstruction, sheetLayout, SPRING_CONFIG } from './sheetParts';
import { opensOnRelease } from './sheetRelease';

/** A sheet that says what to photograph. The rider can drag it down. */
export function InstructionSheet(props: InstructionSheetProps) {
  const { isExpanded = true, onExpandedChange, captureButton } = props;
  const bottom = useBottomInset();
  const { expandedHeight, collapsedHeight, styles } = sheetLayout(bottom);
  const height = useSharedValue(isExpanded ? expandedHeight : collapsedHeight);
  const heightAtDragStart = useSharedValue(0);

  const handleRelease = (opens: boolean) => onExpandedChange?.(opens);

  const drag = Gesture.Pan()
    .onStart(() => heightAtDragStart.set(height.get()))
    .onUpdate(({ translationY }) =>
      height.set(clamp(heightAtDragStart.get() - translationY, collapsedHeight, expandedHeight)),
    )
    .onEnd(({ velocityY }) => {
      const opens = opensOnRelease({
        height: height.get(),
        collapsedHeight,
        expandedHeight,
        velocityY,
      });
      height.set(withSpring(opens ? expandedHeight : collapsedHeight, SPRING_CONFIG));
      scheduleOnRN(handleRelease, opens);
    });

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: expandedHeight - height.get() }],
  }));
  const captureStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: expandedHeight - clamp(height.get(), collapsedHeight, expandedHeight) },
    ],
  }));
  const contentStyle = useAnimatedStyle(() => {
    const openness = interpolate(height.get(), [collapsedHeight, expandedHeight], [0, 1], 'clamp');
    return { opacity: openness, transform: [{ translateY: 20 * (1 - openness) }] };
  });

  return (
    <>
      <Animated.View style={[styles.captureButton, captureStyle]}>{captureButton}</Animated.View>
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
