import type { RentalReport } from '@/services/rental-reports';

/** Whether the rider is told, as the return opens, that this rental costs nothing. */
export function isPromisedFree({
  source,
  earlyEndReported,
  noCharge,
  earlyEndTags = [],
}: RentalReport) {
  if (source === 'startRental') return true;
  // A rider whose reason is "short trip" pays: nothing was wrong with the unit.
  const isShortTrip = earlyEndTags.some(tag => tag.trim() === 'short_trip');
  return Boolean(earlyEndReported && noCharge) && !isShortTrip;
}
