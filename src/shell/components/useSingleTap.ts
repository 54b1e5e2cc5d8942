import { useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/** Two quick taps count as one. */
export function useSingleTap(onPress: () => void) {
  const lastAt = useRef(0);

  return () => {
    const now = Date.now();
    if (Math.abs(now - lastAt.current) < DOUBLE_TAP_MS) return;
    lastAt.current = now;
    onPress();
  };
}
