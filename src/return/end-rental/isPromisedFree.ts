import type { RentalReport } from '@/services/rental-reports';

/** Whether the rider is told, as the return opens, that this rental costs nothing. */
export function isPromisedFree({
  source,
  earlyEndReported,
  noCharge,
  earlyEndTags = [],
}: RentalReport) {
  if (source === 'startRental') return true;
  // Nothing was wrong with a ride that was merely short.
  const isShort = earlyEndTags.some(tag => tag.trim() === 'short_trip');
  return Boolean(earlyEndReported && noCharge) && !isShort;
}
