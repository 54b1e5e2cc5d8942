import { format } from 'date-fns/format';

import { formatClock, todayAt, type OpeningHours } from '@/services/format';
import { settings } from '@/services/settings';

const LONGEST_WITHOUT_VEXO_MS = 4 * 3_600_000;

export function needsVexo(returnAt: Date, now: Date) {
  return returnAt.getTime() - now.getTime() > LONGEST_WITHOUT_VEXO_MS;
}

type ReturnChoice = { membershipId?: string; returnAt?: Date };

/** The return time that the rider has chosen, if it still lies ahead. Only vexo members have a choice. */
export function chosenReturnTime({ membershipId, returnAt }: ReturnChoice, now: Date) {
  return membershipId === settings.VEXO_ID && returnAt && returnAt > now ? returnAt : undefined;
}

/** The server sends opening hours in UTC. On the phone's clock, they may run over midnight. */
export function isWithinOpeningHours(
  returnAt: Date,
  { openTime, closeTime }: OpeningHours,
  now: Date,
) {
  const minute = minuteOfDay(returnAt);
  const open = minuteOfDay(todayAt(openTime, now));
  const close = minuteOfDay(todayAt(closeTime, now));
  const runsOverMidnight = close <= open;
  return runsOverMidnight ? minute >= open || minute <= close : minute >= open && minute <= close;
}

/** "Return by Dec 19, 2026 by 3 PM." */
export function returnByLabel(returnAt: Date) {
  return `Return by ${format(returnAt, 'MMM d, yyyy')} by ${formatClock(returnAt)}.`;
}

const minuteOfDay = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** Turns the hour on a 12-hour clock into one from 0 to 23. */
export function hourOfDay(shownHour: number, period: Period) {
  return (shownHour % 12) + (period === 'PM' ? 12 : 0);
}

type Period = 'AM' | 'PM';
