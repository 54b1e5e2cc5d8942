import type { SessionUser } from '@/services/auth';
import type { PendingHullCheck } from '@/services/storage/storedKeys';

const HOUR_MS = 3_600_000;
const OWED_FOR_HOURS = 24;

/** Only kayaks have to be inspected before the ride. */
export const needsHullCheck = (hardwareProductName: string) => /kayak/i.test(hardwareProductName);

export function hoursOwed({ timestamp }: PendingHullCheck, now: number) {
  const hours = (now - timestamp) / HOUR_MS;
  return { hours, hasExpired: hours > OWED_FOR_HOURS };
}

/** The phone may hold the check of a rider who has signed out since. */
export function isOwedBy(
  { userId, rentalGid }: PendingHullCheck,
  { userToken, metadata }: SessionUser,
) {
  return Boolean(userToken && rentalGid) && userId === (metadata.id ?? '');
}

/**
 * Whether the rider is taken from where they are to the check. Moving about, they are only when they
 * come to a tab of the dashboard: before that they may finish the start of this rental, or what they do
 * with another one. Opening the app, they may finish a start or a return; coming back to it, a return
 * at most.
 */
export function mustLeave(path: string, moment: 'moving' | 'opening' | 'returning') {
  if (moment === 'moving') return /^\/(scan|map|profile)?$/.test(path);
  if (moment === 'opening' && path.includes('/startRental')) return false;
  return !/^\/(reportIssue|issueReporting|endRental|rentalReceipt)\//.test(path);
}
