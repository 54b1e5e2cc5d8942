import { Image } from 'expo-image';
import { Dimensions, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Text } from '@/theme';

import type { InstructionSheetProps } from './InstructionSheet.types';
import { opensOnRelease } from './sheetRelease';

const EXPANDED_HEIGHT = Dimensions.get('window').height * 0.33;
const COLLAPSED_HEIGHT = 70;
const SNAP_THRESHOLD = (EXPANDED_HEIGHT - COLLAPSED_HEIGHT) * 0.4;
const SPRING_CONFIG = { damping: 18, stiffness: 180, mass: 1 };
/** The spring swings past its end; the sheet must not show its lower edge then. */
const ROOM_BELOW = 60;

/** Says what to photograph. The rider can drag it out of the way. */
export function CameraInstructionSheet({
  headerText,
  imageSource,
  descriptionText,
  isExpanded = true,
  onExpandedChange,
  captureButton,
}: InstructionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const expanded = EXPANDED_HEIGHT + bottom;
  const collapsed = COLLAPSED_HEIGHT + bottom;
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
      <Animated.View style={[styles.capture, { bottom: expanded + 20 }, captureStyle]}>
        {captureButton}
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.sheet, { height: expanded + ROOM_BELOW }, sheetStyle]}>
          <View style={styles.handle} />
          <Text
            accessibilityRole="header"
            fontFamily="MontserratSemiBold"
            fontSize={16}
            lineHeight={20}
            color="#16233E"
            textAlign="center"
            numberOfLines={2}
            adjustsFontSizeToFit
          >
            {headerText}
          </Text>
          <Animated.View
            style={[styles.content, { marginBottom: 16 + bottom + ROOM_BELOW }, contentStyle]}
          >
            <Image source={imageSource} contentFit="contain" style={styles.picture} />
            <Text
              fontSize={13}
              lineHeight={17}
              color="#475569"
              textAlign="center"
              numberOfLines={3}
              adjustsFontSizeToFit
            >
              {descriptionText}
            </Text>
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  capture: { position: 'absolute', left: 0, right: 0 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -ROOM_BELOW,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.15)',
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: '#CBD5E1',
  },
  content: { flex: 1, gap: 8, paddingTop: 8 },
  picture: {
    flex: 1,
    maxHeight: '80%',
    aspectRatio: 4 / 3,
    alignSelf: 'center',
    borderRadius: 12,
    // The drawings' own: upright ones get the same frame as the others.
    backgroundColor: '#DDF4F5',
    pointerEvents: 'none',
  },
});
