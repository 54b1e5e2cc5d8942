import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from './nativeDriver';

/** Runs from 0 to 1 again and again, without any work for the app's own thread. */
export function useLoop(durationMs: number, { isRunning = true, delayMs = 0 } = {}) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isRunning) return;
    let stop: (() => void) | undefined;
    const start = setTimeout(() => {
      stop = startLoop(progress, durationMs);
    }, delayMs);
    return () => {
      clearTimeout(start);
      stop?.();
    };
  }, [progress, durationMs, isRunning, delayMs]);

  return progress;
}

/** The same for a value that several components share. Returns how to stop. */
export function startLoop(progress: Animated.Value, durationMs: number) {
  const loop = Animated.loop(
    Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      easing: Easing.linear,
      // Long lists draw their later rows when no animation is under way. This one never ends.
      isInteraction: false,
      ...nativeDriver,
    }),
  );
  loop.start();
  return () => loop.reset();
}
