import { format } from 'date-fns/format';

/** "9:30 AM" or "12 PM", in the phone's time zone and always in English. */
export const formatClock = (time: Date) => format(time, time.getMinutes() ? 'h:mm a' : 'h a');

/** The time that is so many seconds after the last midnight UTC. */
export function todayAt(secondsAfterMidnight: number, now: Date) {
  return new Date(new Date(now).setUTCHours(0, 0, 0, 0) + secondsAfterMidnight * 1_000);
}

/** Formats a time of day that is given in seconds after midnight UTC. */
export function formatTimeFromSeconds(secondsAfterMidnight: number, now = new Date()) {
  return formatClock(todayAt(secondsAfterMidnight, now));
}
