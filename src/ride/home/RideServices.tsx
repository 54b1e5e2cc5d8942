import { useEffect, useEffectEvent } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useLiveActivities } from '@/services/ongoing-rental';
import { usePhotoUploader } from '@/services/photos';
import type { Rental } from '@/services/records';
import { reportPhotos } from '@/services/rental-reports';

import { RideTracking } from './RideTracking';

type RideServicesProps = {
  rentals: readonly Rental[];
  /** Undefined until they have loaded. */
  ended?: readonly Rental[];
};

/** Keeps notifications and location tracking up to date with the rentals, and sends unsent photos. */
export default function RideServices({ rentals, ended }: RideServicesProps) {
  useLiveActivities(rentals);

  const photos = usePhotoUploader();
  const sendUnsentPhotos = useEffectEvent(() => {
    void reportPhotos.sendUnsent(photos, { running: gidsOf(rentals), ended: gidsOf(ended ?? []) });
  });
  // Changes when the ended rentals have loaded, and whenever a rental ends.
  const newestEnded = ended?.[0]?.id;
  useEffect(() => sendUnsentPhotos(), [newestEnded]);
  useEffect(() => onReturnToApp(() => sendUnsentPhotos()), []);
  return <RideTracking rentals={rentals} />;
}

const gidsOf = (rentals: readonly Rental[]) => rentals.map(({ id }) => id);
