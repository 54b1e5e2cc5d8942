import { formatOpeningHours } from '@/services/format';

/** When a station is open. Without hours it always is, and no time zone moves that. */
export function formatOperatingHours(
  open_time?: number | null,
  close_time?: number | null,
  today?: Date,
) {
  return `Daily ${formatOpeningHours({ open_time, close_time }, today) ?? '12 AM - 12 AM'}`;
}
