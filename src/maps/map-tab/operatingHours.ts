import { format } from 'date-fns/format';

/** When a station is open, in the phone's time. Both values are seconds after midnight UTC. */
export function formatOperatingHours(
  openTime?: number | null,
  closeTime?: number | null,
  today = new Date(),
) {
  const midnight = new Date(today).setUTCHours(0, 0, 0, 0);
  const [opens, closes] = [openTime, closeTime].map(seconds => {
    const instant = new Date(midnight + (seconds ?? 0) * 1_000);
    return format(instant, instant.getMinutes() ? 'h:mm a' : 'h a');
  });
  return `Daily ${opens} - ${closes}`;
}
