import { useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/** Returns `onPress`, but ignores the second tap of a double tap. */
export function useSingleTap(onPress: () => void) {
  const lastPressAt = useRef(0);

  return () => {
    const now = Date.now();
    if (Math.abs(now - lastPressAt.current) < DOUBLE_TAP_MS) return;
    lastPressAt.current = now;
    onPress();
  };
}
