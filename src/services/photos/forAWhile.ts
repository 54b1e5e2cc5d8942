import { inTime } from '@/services/inTime';

const LONGEST_WAIT_MS = 15_000;

/** No rider waits longer for a photo or a voucher on a weak network: nothing then, while it goes on. */
export function forAWhile<Result>(work: Promise<Result>) {
  return inTime(work, LONGEST_WAIT_MS).catch(() => undefined);
}
