import { useEffect, useEffectEvent } from 'react';

import { useLiveActivities } from '@/services/ongoing-rental';
import type { Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';

import { RideTracking } from './RideTracking';

/** What goes on beside running rentals: their notifications, the record of the rider's way, and old reports. */
export default function RideServices({ rentals }: { rentals: readonly Rental[] }) {
  useLiveActivities(rentals);

  const tidy = useEffectEvent(() => rentalReports.keepOnly(rentals.map(({ id }) => id)));
  useEffect(() => void tidy(), []);
  return <RideTracking rentals={rentals} />;
}
