import { formatOpeningHours } from '@/services/format';

/** "Daily 8 AM - 6 PM", in the phone's time zone. A station without hours is always open. */
export function formatOperatingHours(
  open_time?: number | null,
  close_time?: number | null,
  today?: Date,
) {
  return `Daily ${formatOpeningHours({ open_time, close_time }, today) ?? '12 AM - 12 AM'}`;
}
