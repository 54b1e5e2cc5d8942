import { pause } from './pause';
import { findNoAnswerError } from './withTimeout';

/** Together 4.5 s: a server needs some seconds to finish a request whose connection has broken. */
const POLL_DELAYS_MS = [0, 1_500, 3_000];

export async function pollUntilFound<Found>(find: () => Promise<Found>) {
  for (const delayMs of POLL_DELAYS_MS) {
    await pause(delayMs);
    const found = await find();
    if (found) return found;
  }
  return undefined;
}

/**
 * Checks whether a failed request has taken effect all the same, such as a purchase whose answer got
 * lost. If the server did not answer, it may still be at work: `find` is then called several times.
 */
export function recheckAfterFailure<Found>(failure: unknown, find: () => Promise<Found>) {
  return findNoAnswerError(failure) ? pollUntilFound(find) : find();
}
