import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/theme';

export const FADE_MS = 250;

/** An opacity that follows its target over a quarter of a second. */
export function useFade(target: number, first = target) {
  const [opacity] = useState(() => new Animated.Value(first));

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: target, duration: FADE_MS, ...nativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity, target]);

  return opacity;
}
