import { useEffect, useEffectEvent } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useLiveActivities } from '@/services/ongoing-rental';
import { usePhotoUploader } from '@/services/photos';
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

  const photos = usePhotoUploader();
  const sendUnsent = useEffectEvent(() => {
    void reportPhotos.sendUnsent(photos, { running: gidsOf(rentals), ended: gidsOf(ended ?? []) });
  });
  // The ended ones come later than the running, and one more whenever a rental ends.
  const newest = ended?.[0]?.id;
  useEffect(() => sendUnsent(), [newest]);
  useEffect(() => onReturnToApp(() => sendUnsent()), []);
  return <RideTracking rentals={rentals} />;
}

const gidsOf = (rentals: readonly Rental[]) => rentals.map(({ id }) => id);
