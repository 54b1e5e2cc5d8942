import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/theme';

const spring = { damping: 12, stiffness: 100, mass: 1, velocity: 0.4 };

/** An animated style that makes a label spring into place whenever its text changes. */
export function useSpringIn(text: string) {
  const [progress] = useState(() => new Animated.Value(1));
  const shownText = useRef(text);

  useLayoutEffect(() => {
    if (shownText.current === text) return;
    shownText.current = text;
    progress.setValue(0);
    Animated.spring(progress, { toValue: 1, ...spring, ...nativeDriver }).start();
  }, [text, progress]);

  return {
    opacity: progress,
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [20, 0] }) },
      {
        scale: progress.interpolate({
          inputRange: [0, 0.5, 1],
          outputRange: [0.8, 1.1, 1],
          extrapolate: 'clamp',
        }),
      },
    ],
  };
}
