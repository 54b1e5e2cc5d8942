import { useRef, useState } from 'react';

import { showErrorToast } from '@/shell/toast';

/**
 * Runs what a button starts, once at a time, and shows why it failed. An action that answers
 * "left" has led to another screen: the button stays busy while this one slides away.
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
    setSubmitting(true);
    const outcome = await action(...input).catch((error: unknown) => showErrorToast(error));
    if (outcome === 'left') return;
    isRunning.current = false;
    setSubmitting(false);
  }

  return { submit, isSubmitting };
}
