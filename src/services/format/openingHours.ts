import { formatTimeFromSeconds } from './clock';

/** Seconds after midnight UTC. Closing may come first: then the hours run over midnight. */
export type OpeningHours = { openTime: number; closeTime: number };

type Place = { open_time?: number | null; close_time?: number | null };

/** Of a system or a station. Two zeros mean that nobody has set them. */
export function openingHours({ open_time, close_time }: Place): OpeningHours | undefined {
  if (open_time == null || close_time == null || (!open_time && !close_time)) return undefined;
  return { openTime: open_time, closeTime: close_time };
}

/** "9:30 AM - 8 PM", in the phone's time. */
export function formatOpeningHours(place: Place, now?: Date) {
  const hours = openingHours(place);
  if (!hours) return undefined;
  const { openTime, closeTime } = hours;
  return `${formatTimeFromSeconds(openTime, now)} - ${formatTimeFromSeconds(closeTime, now)}`;
}
