import { useState } from 'react';

import { pause } from '@/services/pause';
import { hideToast, showErrorToast } from '@/shell/toast';

import { useOneAtATime } from './useTurn';

const SLIDE_MS = 1_000;

/**
 * Runs what a button starts, once at a time, and shows why it failed. An action that has led to
 * another screen answers "left": while that one slides in, the button could still be pressed.
 */
export function useSubmit<Input extends unknown[]>(
  action: (...input: Input) => Promise<'left' | void>,
) {
  const [isSubmitting, setSubmitting] = useState(false);

  const submit = useOneAtATime(async (...input: Input) => {
    // The last failure must not stand over what this attempt leads to.
    hideToast();
    setSubmitting(true);
    const outcome = await action(...input).catch((error: unknown) => showErrorToast(error));
    if (outcome === 'left') await pause(SLIDE_MS);
    setSubmitting(false);
  });

  return { submit, isSubmitting };
}
