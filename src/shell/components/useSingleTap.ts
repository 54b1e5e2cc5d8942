import { useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/** Returns `onPress`, but ignores the second tap of a double tap. */
export function useSingleTap(onPress: () => void) {
  const lastAt = useRef(0);

  return () => {
    const now = Date.now();
    if (Math.abs(now - lastAt.current) < DOUBLE_TAP_MS) return;
    lastAt.current = now;
    onPress();
  };
}
