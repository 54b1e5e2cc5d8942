import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/**
 * Leads on from a screen whose work is done. A rider who has moved on meanwhile is left where they
 * are, until the screen is in front again.
 */
export function useLeadOn(isDone: boolean, leadOn: () => void) {
  const isDue = useIsFocused() && isDone;
  const go = useEffectEvent(leadOn);
  useEffect(() => {
    if (isDue) go();
  }, [isDue]);
}
