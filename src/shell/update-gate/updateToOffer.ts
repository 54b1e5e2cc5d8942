import type { VersionCheck } from '@/services/records';

/** How long the server's answer, and a rider's "Not Now", are valid. */
export const CHECK_HOLDS_MS = 12 * 60 * 60 * 1_000;

/** What the phone has stored from earlier update checks. */
export type StoredChecks = {
  mustUpdate: boolean;
  /** The version that had to be updated. The app's first versions did not store it. */
  refusedVersion?: string;
  /** When the rider last put off a recommended update. */
  putOffAt?: number;
};

/** Until the server answers, a version that was refused before stays blocked. */
export function updateToOffer(
  version: string,
  { mustUpdate, refusedVersion, putOffAt = 0 }: StoredChecks,
  answer?: VersionCheck & { receivedAt: number },
) {
  const mustLeaveVersion = answer ? answer.forceUpgrade : mustUpdate && refusedVersion === version;
  if (mustLeaveVersion) return 'forced';

  const mayRecommend = answer && answer.receivedAt - putOffAt > CHECK_HOLDS_MS;
  return mayRecommend && answer.recommendUpgrade ? 'recommended' : undefined;
}
