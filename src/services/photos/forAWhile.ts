import { inTime } from '@/services/inTime';

const LONGEST_PHOTO_WAIT_MS = 15_000;

/** No rider waits longer for a photo on a weak network: nothing then, while the photo goes on. */
export function forAWhile<Result>(work: Promise<Result>) {
  return inTime(work, LONGEST_PHOTO_WAIT_MS).catch(() => undefined);
}
