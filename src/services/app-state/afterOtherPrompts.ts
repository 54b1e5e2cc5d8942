import { AppState, Platform } from 'react-native';

import { tookTooLong } from '@/services/inTime';
import { jobQueue } from '@/services/jobQueue';

/** An answer may come a little after the rider is back in the app. */
const LATEST_ANSWER_MS = 2_000;

const inOrder = jobQueue();
let isOpen = false;

export const isPromptOpen = () => isOpen;

/**
 * For everything that the system asks the rider on the app's behalf: a permission, or to switch
 * something on. Android refuses a request that is made while another one is open, and loses the
 * answer to the open one: neither call would ever end.
 */
export function afterOtherPrompts<Answer>(ask: () => Promise<Answer>) {
  return inOrder(async () => {
    isOpen = true;
    try {
      return await (Platform.OS === 'ios' ? unlessTakenBack(ask()) : ask());
    } finally {
      isOpen = false;
    }
  });
}

/**
 * An iPhone that is locked while it asks for the location takes the question back, and never
 * answers. Its prompts alone make the app "inactive", not "background".
 */
function unlessTakenBack<Answer>(answer: Promise<Answer>) {
  let wasAway = false;
  let timer: ReturnType<typeof setTimeout>;
  let giveUp: (reason: Error) => void;
  const takenBack = new Promise<never>((_resolve, reject) => (giveUp = reject));

  const subscription = AppState.addEventListener('change', state => {
    // A question that is still there makes the app inactive again.
    clearTimeout(timer);
    wasAway ||= state === 'background';
    if (wasAway && state === 'active') {
      timer = setTimeout(() => giveUp(tookTooLong()), LATEST_ANSWER_MS);
    }
  });
  return Promise.race([answer, takenBack]).finally(() => {
    subscription.remove();
    clearTimeout(timer);
  });
}
