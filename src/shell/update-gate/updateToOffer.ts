import type { VersionCheck } from '@/services/records';

/** How long the server's answer, and a rider's "Not Now", are valid. */
export const CHECK_HOLDS_MS = 12 * 60 * 60 * 1_000;

/** What the phone has stored from earlier checks. */
export type EarlierChecks = {
  mustUpdate: boolean;
  /** The version that had to be updated. Missing if it was one of the first, which did not store it. */
  refusedVersion?: string;
  /** When the rider last put off a recommended update. */
  putOffAt?: number;
};

/** Decides by the server's answer, or by the stored refusal until that answer arrives. */
export function updateToOffer(
  version: string,
  { mustUpdate, refusedVersion, putOffAt = 0 }: EarlierChecks,
  answer?: VersionCheck & { at: number },
) {
  const mustLeaveVersion = answer ? answer.forceUpgrade : mustUpdate && refusedVersion === version;
  if (mustLeaveVersion) return 'forced';

  const mayRecommend = answer && answer.at - putOffAt > CHECK_HOLDS_MS;
  return mayRecommend && answer.recommendUpgrade ? 'recommended' : undefined;
}
