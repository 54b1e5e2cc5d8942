import { useEffect, useRef } from 'react';

/**
 * Hands out what was drawn last, once nothing of it loads any more: it decides what the rider pays.
 * Whatever makes it ready has to end by itself, also without an answer.
 */
export function useOnceReady<Value>(value: Value, isReady: boolean) {
  const drawn = useRef({ value, isReady });
  const waiting = useRef<(() => void)[]>([]);

  useEffect(() => {
    drawn.current = { value, isReady };
    if (isReady) waiting.current.splice(0).forEach(goOn => goOn());
  });

  return async () => {
    if (!drawn.current.isReady) await new Promise<void>(resolve => waiting.current.push(resolve));
    return drawn.current.value;
  };
}
