import { format } from 'date-fns/format';

import { formatClock, todayAt, type OpeningHours } from '@/services/format';
import { settings } from '@/services/settings';

const HOUR_MS = 3_600_000;

/** Riders without the network's membership bring a unit back within so many hours. */
const LONGEST_WITHOUT_MEMBERSHIP_MS = 4 * HOUR_MS;

export function needsMembership(returnAt: Date, now: Date) {
  return returnAt.getTime() - now.getTime() > LONGEST_WITHOUT_MEMBERSHIP_MS;
}

type ReturnChoice = { membershipId?: string; returnAt?: Date };

/** Only with the network's membership may riders say themselves when they will be back. */
export function chosenReturn({ membershipId, returnAt }: ReturnChoice, now: Date) {
  return membershipId === settings.VEXO_ID && returnAt && returnAt > now ? returnAt : undefined;
}

/** In the phone's time, where the hours may run over midnight. Both ends count as open. */
export function isWithinHours(returnAt: Date, { openTime, closeTime }: OpeningHours, now: Date) {
  const minute = minuteOfDay(returnAt);
  const open = minuteOfDay(todayAt(openTime, now));
  const close = minuteOfDay(todayAt(closeTime, now));
  return close <= open ? minute >= open || minute <= close : minute >= open && minute <= close;
}

/** "Return by Dec 19, 2026 by 3 PM." */
export function returnByLabel(returnAt: Date) {
  return `Return by ${format(returnAt, 'MMM d, yyyy')} by ${formatClock(returnAt)}.`;
}

const minuteOfDay = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** The hour of a day that a 12-hour clock shows. */
export function hourOfDay(shownHour: number, period: Period) {
  return (shownHour % 12) + (period === 'PM' ? 12 : 0);
}

type Period = 'AM' | 'PM';
