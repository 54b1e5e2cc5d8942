import { AppState, Platform } from 'react-native';

import { createJobQueue } from '@/services/createJobQueue';
import { createTimeoutError } from '@/services/withTimeout';

/** The answer to a prompt may come a little after the app is active again. */
const LATEST_ANSWER_MS = 2_000;

const enqueuePrompt = createJobQueue();
let isOpen = false;

export const isPromptOpen = () => isOpen;

/**
 * Shows a system prompt, such as for a permission, once all earlier ones are answered. Two at a time
 * would block the app: Android refuses the second one and loses the answer to the first.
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
 * An iPhone that gets locked removes an open location prompt and never settles its promise. So this
 * rejects when the app comes back from the background and no answer follows. An open prompt does not
 * count as that: it makes the app "inactive", not "background".
 */
function rejectIfRemoved<Answer>(answer: Promise<Answer>) {
  let wasInBackground = false;
  let timer: ReturnType<typeof setTimeout>;
  let rejectRemoved: (reason: Error) => void;
  const removed = new Promise<never>((_resolve, reject) => (rejectRemoved = reject));

  const subscription = AppState.addEventListener('change', state => {
    // If the prompt is still open, the app turns "inactive" again at once: keep waiting then.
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
