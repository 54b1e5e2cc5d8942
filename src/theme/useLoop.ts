import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from './nativeDriver';

/** An animated value that runs from 0 to 1 over and over. */
export function useLoop(durationMs: number, { isRunning = true, delayMs = 0 } = {}) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isRunning) return;
    let stop: (() => void) | undefined;
    const startTimer = setTimeout(() => {
      stop = startLoop(progress, durationMs);
    }, delayMs);
    return () => {
      clearTimeout(startTimer);
      stop?.();
    };
  }, [progress, durationMs, isRunning, delayMs]);

  return progress;
}

/** Runs `progress` from 0 to 1 over and over, until the returned function is called. */
export function startLoop(progress: Animated.Value, durationMs: number) {
  const loop = Animated.loop(
    Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      easing: Easing.linear,
      // Lists of react-native-web render no further rows during an interaction, and this loop never ends.
      isInteraction: false,
      ...nativeDriver,
    }),
  );
  loop.start();
  return () => loop.reset();
}
