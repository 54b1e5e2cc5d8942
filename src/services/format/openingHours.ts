import { formatTimeFromSeconds } from './clock';

/** Seconds after midnight UTC. A `closeTime` before `openTime` is on the next day. */
export type OpeningHours = { openTime: number; closeTime: number };

type Place = { open_time?: number | null; close_time?: number | null };

/** The hours of a system or a station. Undefined if they are not set: missing, or both 0. */
export function getOpeningHours({ open_time, close_time }: Place): OpeningHours | undefined {
  if (open_time == null || close_time == null || (!open_time && !close_time)) return undefined;
  return { openTime: open_time, closeTime: close_time };
}

/** "9:30 AM - 8 PM", in the phone's time zone. */
export function formatOpeningHours(place: Place, now?: Date) {
  const hours = getOpeningHours(place);
  if (!hours) return undefined;
  const { openTime, closeTime } = hours;
  return `${formatTimeFromSeconds(openTime, now)} - ${formatTimeFromSeconds(closeTime, now)}`;
}
