import type { VersionCheck } from '@/services/records';

/** A check, and a rider's "not now", hold this long. */
export const CHECK_HOLDS_MS = 12 * 60 * 60 * 1_000;

/** What this phone knows of earlier checks. */
export type EarlierChecks = {
  mustUpdate: boolean;
  /** The version that had to be updated. Early ones did not name themselves: it is not this one. */
  refusedVersion?: string;
  /** When the rider last put off a recommended update. */
  putOffAt?: number;
};

/** The server's word counts; until it has answered, the phone goes by the last refusal. */
export function updateToOffer(
  version: string,
  { mustUpdate, refusedVersion, putOffAt = 0 }: EarlierChecks,
  answer?: VersionCheck & { at: number },
) {
  if (!answer) return mustUpdate && refusedVersion === version ? 'forced' : undefined;
  if (answer.forceUpgrade) return 'forced';
  return answer.recommendUpgrade && answer.at - putOffAt > CHECK_HOLDS_MS
    ? 'recommended'
    : undefined;
}
