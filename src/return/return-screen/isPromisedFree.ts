import type { RentalReport } from '@/services/rental-reports';

/** Whether the rider is told, as the return opens, that this rental costs nothing. */
export function isPromisedFree({
  source,
  earlyEndReported,
  noCharge,
  earlyEndTags = [],
}: RentalReport) {
  if (source === 'startRental') return true;
  // No promise after a "short trip": nothing was wrong with the unit.
  const isShortTrip = earlyEndTags.some(tag => tag.trim() === 'short_trip');
  return Boolean(earlyEndReported && noCharge) && !isShortTrip;
}
