import { settings } from '@/services/settings';

const HOUR_MS = 3_600_000;

/** Riders without the network's membership bring a unit back within so many hours. */
const LONGEST_WITHOUT_MEMBERSHIP_MS = 4 * HOUR_MS;

/** Seconds after midnight UTC, as systems tell their hours. */
export type OpeningHours = { openTime: number; closeTime: number };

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
  return close < open ? minute >= open || minute <= close : minute >= open && minute <= close;
}

/** The instant of today's UTC date that lies so many seconds after its midnight. */
export function todayAt(seconds: number, now: Date) {
  return new Date(new Date(now).setUTCHours(0, 0, 0, 0) + seconds * 1_000);
}

/** "9:30 AM" or "12 PM", in the phone's time, for seconds after midnight UTC. */
export function formatTimeFromSeconds(seconds: number, now = new Date()) {
  return formatClock(todayAt(seconds, now));
}

/** "Return by Dec 19, 2026 by 3 PM." */
export function returnByLabel(returnAt: Date) {
  const month = months[returnAt.getMonth()];
  return `Return by ${month} ${returnAt.getDate()}, ${returnAt.getFullYear()} by ${formatClock(returnAt)}.`;
}

// Written in English whatever the phone speaks, as the sentence around it.
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

function formatClock(time: Date) {
  const hour = time.getHours();
  const minutes = time.getMinutes();
  const past = minutes ? `:${String(minutes).padStart(2, '0')}` : '';
  return `${hour % 12 || 12}${past} ${hour < 12 ? 'AM' : 'PM'}`;
}

const minuteOfDay = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** The hour of a day that a 12-hour clock shows. */
export function hourOfDay(shownHour: number, period: Period) {
  return (shownHour % 12) + (period === 'PM' ? 12 : 0);
}

export type Period = 'AM' | 'PM';
