import { useState } from 'react';

import { pause } from '@/services/pause';
import { hideToast, showErrorToast } from '@/shell/toast';

import { useOneAtATime } from './useSingleRun';

const SCREEN_TRANSITION_MS = 1_000;

/** "navigated": the action has opened another screen, which still has to slide over the button. */
type Outcome = 'navigated' | void;

/** Runs the action of a button, one call at a time, and shows an error toast if it fails. */
export function useSubmit<Input extends unknown[]>(action: (...input: Input) => Promise<Outcome>) {
  const [isSubmitting, setSubmitting] = useState(false);

  const submit = useOneAtATime(async (...input: Input) => {
    // Otherwise the previous attempt's error toast could still cover the next screen.
    hideToast();
    setSubmitting(true);
    const outcome = await action(...input).catch((error: unknown) => showErrorToast(error));
    if (outcome === 'navigated') await pause(SCREEN_TRANSITION_MS);
    setSubmitting(false);
  });

  return { submit, isSubmitting };
}
