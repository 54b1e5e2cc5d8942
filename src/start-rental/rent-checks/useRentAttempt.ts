import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSubmit } from '@/shell/components/useSubmit';

import { isRiderStillWaiting } from '../runner/rentPress';

/** Like `useSubmit`, but riders can cancel the attempt and press the button again at once. */
export function useRentAttempt<Input extends unknown[]>(
  rent: (isStillWanted: () => boolean, ...input: Input) => Promise<'navigated' | undefined>,
) {
  const navigation = useNavigation();
  const attempt = useRef<AbortController>(undefined);

  const { submit, isSubmitting } = useSubmit((...input: Input) => {
    const { signal } = (attempt.current = new AbortController());
    const cancelled = new Promise<void>(resolve => {
      signal.addEventListener('abort', () => resolve());
    });
    const pressedAt = Date.now();
    // If this screen is not focused, the rider has opened another one: do not replace it with the rental.
    const isStillWanted = () =>
      !signal.aborted && navigation.isFocused() && isRiderStillWaiting(pressedAt);
    return Promise.race([rent(isStillWanted, ...input), cancelled]);
  });

  const cancel = () => attempt.current?.abort();
  const cancelOnUnmount = useEffectEvent(cancel);
  useEffect(() => () => cancelOnUnmount(), []);

  return { submit, isSubmitting, cancel };
}
