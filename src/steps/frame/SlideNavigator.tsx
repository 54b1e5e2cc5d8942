import { useEffect, useState } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { nativeDriver } from '@/theme';
import { brand } from '@/theme/brand';

import { ArrowButton } from './ArrowButton';

type SlideNavigatorProps = {
  /** The page shown, from 0. */
  currentStep?: number;
  totalSteps?: number;
  onPrevious?: () => void;
  onNext?: () => void;
  backgroundColor?: string;
  height?: number;
  iconColor?: string;
  /** The colour of either arrow while it is disabled. */
  leftArrowColor?: string;
  /** The colour of the right arrow while it can be pressed. */
  rightArrowColor?: string;
  /** The colour of the left arrow while it can be pressed. */
  activeLeftArrowColor?: string;
};

const ICON_WIDTH = 46;
/** The width of both buttons and of the space around them. */
const BUTTONS_WIDTH = 132;
const trackWidth = Dimensions.get('window').width - BUTTONS_WIDTH;

/** Two arrows that turn pages. A small kayak between them moves to the current page. */
export function SlideNavigator({
  currentStep = 0,
  totalSteps = 4,
  onPrevious,
  onNext,
  backgroundColor = 'white',
  height = 50,
  iconColor = brand.coral,
  leftArrowColor,
  rightArrowColor = brand.aqua,
  activeLeftArrowColor,
}: SlideNavigatorProps) {
  const canGoBack = currentStep > 0;
  const canGoOn = currentStep < totalSteps - 1;
  const pageDistance = (trackWidth - ICON_WIDTH) / Math.max(1, totalSteps - 1);
  const translateX = useSlideTo(currentStep * pageDistance);

  return (
    <View style={[styles.frame, { height, backgroundColor }]}>
      <ArrowButton
        label="Previous"
        isActive={canGoBack}
        color={canGoBack ? activeLeftArrowColor : leftArrowColor}
        onPress={onPrevious}
      />
      <View style={styles.track}>
        <View style={styles.line} />
        <Animated.View style={{ transform: [{ translateX }] }}>
          <Kayak color={iconColor} isPaddleUp={currentStep % 2 === 0} />
        </Animated.View>
      </View>
      <ArrowButton
        label="Next"
        isActive={canGoOn}
        pointsRight
        color={canGoOn ? rightArrowColor : leftArrowColor}
        onPress={onNext}
      />
    </View>
  );
}

function useSlideTo(target: number) {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    Animated.timing(value, {
      toValue: target,
      duration: 500,
      easing: Easing.bezier(0.25, 0.1, 0.25, 1),
      ...nativeDriver,
    }).start();
  }, [value, target]);
  return value;
}

/** Seen from above, on its way to the right. */
function Kayak({ color, isPaddleUp }: { color: string; isPaddleUp: boolean }) {
  return (
    <Svg width={ICON_WIDTH} height={ICON_WIDTH} viewBox="0 0 46 46" style={styles.kayak}>
      <Path
        d="M2 23c6-5 13-7.5 21-7.500S38 18 44 23c-6 5-13 7.5-21 7.500S8 28 2 23Zm13 0c0 2 3 3.5 8 3.500s8-1.5 8-3.5-3-3.5-8-3.5-8 1.5-8 3.500Z"
        fill={color}
        fillRule="evenodd"
      />
      <Path
        d="M17 8.5 29 37.500M13.5 9.500q-1.5-5 1-6.5 3.5.5 5 5.5-2 3-6 1ZM32.5 36.500q1.5 5-1 6.5-3.5-.5-5-5.5 2-3 6-1Z"
        transform={isPaddleUp ? 'matrix(-1 0 0 1 46 0)' : undefined}
        fill={color}
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  track: { width: trackWidth, height: ICON_WIDTH, justifyContent: 'center' },
  line: { position: 'absolute', width: '100%', height: 3, backgroundColor: brand.blue },
  kayak: { backgroundColor: 'white' },
});
