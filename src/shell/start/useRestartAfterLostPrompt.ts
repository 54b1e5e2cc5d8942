import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';

import { isPromptOpen } from '@/services/app-state';

/** Android can reload the app only once it has attached the new screens. */
const DELAY_MS = 100;

/**
 * While Android records a ride, swiping the app away ends its screens but not its JavaScript. A system
 * prompt that was open then never gets an answer and blocks all later ones, so the app restarts.
 */
export function useRestartAfterLostPrompt() {
  // Read before the new screens open prompts of their own.
  const [isAnswerLost] = useState(isPromptOpen);

  useEffect(() => {
    if (!isAnswerLost) return;
    const timer = setTimeout(() => void reloadAppAsync().catch(() => {}), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAnswerLost]);
}
