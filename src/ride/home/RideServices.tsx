import { useEffect, useEffectEvent } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useLiveActivities } from '@/services/ongoing-rental';
import { usePhotos } from '@/services/photos';
import type { Rental } from '@/services/records';
import { reportPhotos } from '@/services/rental-reports';

import { RideTracking } from './RideTracking';

type RideServicesProps = {
  rentals: readonly Rental[];
  /** Missing until they are known. */
  ended?: readonly Rental[];
};

/** What goes on beside the rentals: notifications, the record of the rider's way, and photos left unsent. */
export default function RideServices({ rentals, ended }: RideServicesProps) {
  useLiveActivities(rentals);

  const photos = usePhotos();
  const sendLeft = useEffectEvent(() => {
    void reportPhotos.sendLeft(photos, { running: gidsOf(rentals), over: gidsOf(ended ?? []) });
  });
  // The ended ones come later than the running, and one more whenever a rental ends.
  const newest = ended?.[0]?.id;
  useEffect(() => sendLeft(), [newest]);
  useEffect(() => onReturnToApp(() => sendLeft()), []);
  return <RideTracking rentals={rentals} />;
}

const gidsOf = (rentals: readonly Rental[]) => rentals.map(({ id }) => id);
