import { jobQueue } from '@/services/jobQueue';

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
      return await ask();
    } finally {
      isOpen = false;
    }
  });
}
