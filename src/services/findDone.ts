import { noAnswerIn } from './inTime';
import { pause } from './pause';

/** Servers take some seconds, and go on when the phone's connection breaks. */
const LOOKS_AFTER_MS = [0, 1_500, 3_000];

/** Looks for what a request does that the server may still be working on. */
export async function findLate<Done>(find: () => Promise<Done>) {
  for (const delayMs of LOOKS_AFTER_MS) {
    await pause(delayMs);
    const done = await find();
    if (done) return done;
  }
  return undefined;
}

/** Looks for what a failed request has done all the same: without an answer, that may still come. */
export function findDone<Done>(failure: unknown, find: () => Promise<Done>) {
  return noAnswerIn(failure) ? findLate(find) : find();
}
