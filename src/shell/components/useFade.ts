import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/theme';

export const FADE_MS = 250;

/** An animated opacity that fades to `target` whenever that changes. */
export function useFade(target: number, initial = target) {
  const [opacity] = useState(() => new Animated.Value(initial));

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: target, duration: FADE_MS, ...nativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity, target]);

  return opacity;
}
