import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `navigate` once the calling screen's work is done. If another screen is in front by then, it
 * waits until the rider comes back.
 */
export function useNavigateWhenDone(isDone: boolean, navigate: () => void) {
  const isDue = useIsFocused() && isDone;
  const handleDue = useEffectEvent(navigate);
  useEffect(() => {
    if (isDue) handleDue();
  }, [isDue]);
}
