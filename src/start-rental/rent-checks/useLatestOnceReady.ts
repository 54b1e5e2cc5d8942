import { useEffect, useRef } from 'react';

/**
 * Returns a function that waits until `isReady`, and then resolves to the value of the last render.
 * `isReady` has to become true in the end, also without a network: the promise has no time limit.
 */
export function useLatestOnceReady<Value>(value: Value, isReady: boolean) {
  const latest = useRef({ value, isReady });
  const waiting = useRef<(() => void)[]>([]);

  useEffect(() => {
    latest.current = { value, isReady };
    if (isReady) waiting.current.splice(0).forEach(resolve => resolve());
  });

  return async () => {
    if (!latest.current.isReady) await new Promise<void>(resolve => waiting.current.push(resolve));
    return latest.current.value;
  };
}
