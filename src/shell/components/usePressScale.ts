import { useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/theme';

type Spring = { toValue: number; friction: number; tension: number };

const cardDown = { toValue: 0.98, friction: 8, tension: 300 };
const cardUp = { toValue: 1, friction: 5, tension: 200 };

/** Lets something give way under the finger: a style for it, and handlers for what is pressed. */
export function usePressScale(down: Spring = cardDown, up: Spring = cardUp) {
  const [scale] = useState(() => new Animated.Value(1));
  const move = (spring: Spring) => Animated.spring(scale, { ...spring, ...nativeDriver }).start();

  return {
    style: { transform: [{ scale }] },
    handlers: { onPressIn: () => move(down), onPressOut: () => move(up) },
  };
}
