import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';

import { isPromptOpen } from '@/services/app-state';

/** Not at once: the phone has to know the new screens before it can replace them. */
const DELAY_MS = 100;

/**
 * An Android app that records a ride loses only its screens when its rider swipes it away. If the
 * phone was asking something then, no answer ever comes, and no later question is asked either: the
 * app starts anew.
 */
export function useFreshStart() {
  // Read before the new screens ask anything.
  const [isAnswerLost] = useState(isPromptOpen);

  useEffect(() => {
    if (!isAnswerLost) return;
    const timer = setTimeout(() => void reloadAppAsync().catch(() => {}), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAnswerLost]);
}
