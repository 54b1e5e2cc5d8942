import { useRef, useState } from 'react';

import { hideToast, showErrorToast } from '@/shell/toast';

const SLIDE_MS = 1_000;

/**
 * Runs what a button starts, once at a time, and shows why it failed. An action that has led to
 * another screen answers "left": while that one slides in, the button could still be pressed.
 */
export function useSubmit<Input extends unknown[]>(
  action: (...input: Input) => Promise<'left' | void>,
) {
  const [isSubmitting, setSubmitting] = useState(false);
  // A busy phone may deliver both taps of a double tap before it draws the first one's effect.
  const isRunning = useRef(false);

  async function submit(...input: Input) {
    if (isRunning.current) return;
    isRunning.current = true;
    // The last failure must not stand over what this attempt leads to.
    hideToast();
    setSubmitting(true);
    const outcome = await action(...input).catch((error: unknown) => showErrorToast(error));
    if (outcome === 'left') await new Promise(resolve => setTimeout(resolve, SLIDE_MS));
    isRunning.current = false;
    setSubmitting(false);
  }

  return { submit, isSubmitting };
}
