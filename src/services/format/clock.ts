import { format } from 'date-fns/format';

/** "9:30 AM" or "12 PM", in the phone's time and in English whatever the phone speaks. */
export const formatClock = (time: Date) => format(time, time.getMinutes() ? 'h:mm a' : 'h a');

/** The instant of today's UTC date that lies so many seconds after its midnight. */
export function todayAt(seconds: number, now: Date) {
  return new Date(new Date(now).setUTCHours(0, 0, 0, 0) + seconds * 1_000);
}

/** For seconds after midnight UTC. */
export function formatTimeFromSeconds(seconds: number, now = new Date()) {
  return formatClock(todayAt(seconds, now));
}
