import type { SessionUser } from '@/services/auth';
import type { PendingHullCheck } from '@/services/storage/storedKeys';

const HOUR_MS = 3_600_000;
const EXPIRES_AFTER_HOURS = 24;

export const needsHullCheck = (hardwareProductName: string) => /kayak/i.test(hardwareProductName);

export function hullCheckAge({ timestamp }: PendingHullCheck, now: number) {
  const hours = (now - timestamp) / HOUR_MS;
  return { hours, hasExpired: hours > EXPIRES_AFTER_HOURS };
}

/** False for a check that is still stored from a rider who has signed out. */
export function isOwedBy(
  { userId, rentalGid }: PendingHullCheck,
  { userToken, metadata }: SessionUser,
) {
  return Boolean(userToken && rentalGid) && userId === (metadata.id ?? '');
}

/** When the app looks for a pending hull check. */
export type HullCheckOccasion = 'navigation' | 'launch' | 'return to app';

/** Whether a rider who owes a hull check is redirected to it from this screen. */
export function mustRedirectToHullCheck(path: string, occasion: HullCheckOccasion) {
  // Only from the dashboard's tabs: whatever else the rider has opened may be finished first.
  if (occasion === 'navigation') return /^\/(scan|map|profile)?$/.test(path);
  // After the launch, the rider may finish the start of a rental first. When the app returns from the
  // background, the hull check comes first.
  if (occasion === 'launch' && path.includes('/startRental')) return false;
  // Never interrupt a rider's return or report.
  return !/^\/(reportIssue|issueReporting|endRental|rentalReceipt)\//.test(path);
}
