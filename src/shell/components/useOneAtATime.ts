import { useRef } from 'react';

/**
 * Ignores a call while the one before it still runs. A busy phone may deliver both taps of a double
 * tap before it draws the first one's effect, so state alone would come too late.
 */
export function useOneAtATime<Input extends unknown[]>(action: (...input: Input) => Promise<void>) {
  const isRunning = useRef(false);

  return async (...input: Input) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await action(...input);
    } finally {
      isRunning.current = false;
    }
  };
}
