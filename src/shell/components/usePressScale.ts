import { useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/theme';

type Spring = { toValue: number; friction: number; tension: number };

const cardDown = { toValue: 0.98, friction: 8, tension: 300 };
const cardUp = { toValue: 1, friction: 5, tension: 200 };

/** Shrinks a view a little while it is pressed. `style` is for that view, `handlers` for its `Pressable`. */
export function usePressScale(down: Spring = cardDown, up: Spring = cardUp) {
  const [scale] = useState(() => new Animated.Value(1));
  const move = (spring: Spring) => Animated.spring(scale, { ...spring, ...nativeDriver }).start();

  return {
    style: { transform: [{ scale }] },
    handlers: { onPressIn: () => move(down), onPressOut: () => move(up) },
  };
}
