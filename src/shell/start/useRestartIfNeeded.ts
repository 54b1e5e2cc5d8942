import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';

import { deviceTag, readDeviceTag } from '@/locales/deviceTag';
import { isPromptOpen } from '@/services/app-state';

/** Android can reload the app only once it has attached the new screens. */
const DELAY_MS = 100;

/**
 * While Android records a ride, swiping the app away ends its screens but not its JavaScript. When it is opened
 * again, the app restarts if
 * - a system prompt was open then: it never gets an answer, and blocks all later ones.
 * - the phone's language has changed: the texts would keep the old one.
 */
export function useRestartIfNeeded() {
  // Read before the new screens open prompts of their own.
  const [mustRestart] = useState(() => isPromptOpen() || readDeviceTag() !== deviceTag);

  useEffect(() => {
    if (!mustRestart) return;
    const timer = setTimeout(() => void reloadAppAsync().catch(() => {}), DELAY_MS);
    return () => clearTimeout(timer);
  }, [mustRestart]);
}
