import { useLiveActivities } from '@/services/ongoing-rental';
import type { Rental } from '@/services/records';

import { RideTracking } from './RideTracking';

/** What goes on beside running rentals: their notifications, and the record of the rider's way. */
export default function RideServices({ rentals }: { rentals: readonly Rental[] }) {
  useLiveActivities(rentals);
  return <RideTracking rentals={rentals} />;
}
