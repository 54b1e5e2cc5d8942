import { useEffect, useRef } from 'react';

import { inTime } from '@/services/inTime';

/**
 * Hands out what was drawn last. While something of it still loads that is waited for, but nobody is
 * held up for longer than `longestWaitMs`.
 */
export function useOnceReady<Value>(value: Value, isReady: boolean, longestWaitMs: number) {
  const drawn = useRef({ value, isReady });
  const waiting = useRef<(() => void)[]>([]);

  useEffect(() => {
    drawn.current = { value, isReady };
    if (isReady) waiting.current.splice(0).forEach(goOn => goOn());
  });

  return async () => {
    if (!drawn.current.isReady) {
      const ready = new Promise<void>(resolve => waiting.current.push(resolve));
      await inTime(ready, longestWaitMs).catch(() => {});
    }
    return drawn.current.value;
  };
}
