import { AppState, Platform } from 'react-native';

import { createJobQueue } from '@/services/createJobQueue';
import { createTimeoutError } from '@/services/withTimeout';

/** The answer to a permission prompt may come a little after the app is active again. */
const LATEST_ANSWER_MS = 2_000;

const enqueuePrompt = createJobQueue();
let isOpen = false;

export const isPromptOpen = () => isOpen;

/**
 * Shows a system prompt, such as for a permission, once all earlier ones are answered. Two at a time would
 * block the app: Android refuses the second one, and React Native 0.86 loses the answer to the first
 * (https://github.com/margelo/react-native-vision-camera/pull/4168).
 */
export function afterOtherPrompts<Answer>(ask: () => Promise<Answer>) {
  return enqueuePrompt(async () => {
    isOpen = true;
    try {
      return await (Platform.OS === 'ios' ? rejectIfRemoved(ask()) : ask());
    } finally {
      isOpen = false;
    }
  });
}

/**
 * Rejects if iOS has removed the prompt, as it does when the phone gets locked: expo-location 57 never
 * settles the promise then (https://github.com/expo/expo/issues/27917). The prompt counts as removed if the
 * app returns from the background and no answer follows. An open prompt only makes the app "inactive".
 */
function rejectIfRemoved<Answer>(answer: Promise<Answer>) {
  let wasInBackground = false;
  let timer: ReturnType<typeof setTimeout>;
  let rejectRemoved: (reason: Error) => void;
  const removed = new Promise<never>((_resolve, reject) => (rejectRemoved = reject));

  const subscription = AppState.addEventListener('change', state => {
    // If the prompt is still open, "inactive" follows "active" at once and stops this timer.
    clearTimeout(timer);
    wasInBackground ||= state === 'background';
    if (wasInBackground && state === 'active') {
      timer = setTimeout(() => rejectRemoved(createTimeoutError()), LATEST_ANSWER_MS);
    }
  });
  return Promise.race([answer, removed]).finally(() => {
    subscription.remove();
    clearTimeout(timer);
  });
}
