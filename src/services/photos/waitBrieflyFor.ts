import { withTimeout } from '@/services/withTimeout';

const LONGEST_WAIT_MS = 15_000;

/** Waits up to 15 seconds. Returns undefined if `work` fails or takes longer, but does not stop it. */
export function waitBrieflyFor<Result>(work: Promise<Result>) {
  return withTimeout(work, LONGEST_WAIT_MS).catch(() => undefined);
}
