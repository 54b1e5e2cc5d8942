import { useEffect, useEffectEvent } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useLiveActivities } from '@/services/ongoing-rental';
import { usePhotoUploader } from '@/services/photos';
import type { Rental } from '@/services/records';
import { reportPhotos } from '@/services/rental-reports';

import { RideTracking } from './RideTracking';

type RideServicesProps = {
  active: readonly Rental[];
  /** Undefined until it has loaded. */
  history?: readonly Rental[];
};

/** Keeps notifications and position tracking up to date, and sends photos that are still on the phone. */
export default function RideServices({ active, history }: RideServicesProps) {
  useLiveActivities(active);

  const photos = usePhotoUploader();
  const sendUnsentPhotos = useEffectEvent(() => {
    const rentals = { running: gidsOf(active), ended: gidsOf(history ?? []) };
    void reportPhotos.sendUnsent(photos, rentals);
  });
  // Changes when the history has loaded, and whenever a rental ends.
  const newestEndedId = history?.[0]?.id;
  useEffect(() => sendUnsentPhotos(), [newestEndedId]);
  useEffect(() => onReturnToApp(() => sendUnsentPhotos()), []);
  return <RideTracking rentals={active} />;
}

const gidsOf = (rentals: readonly Rental[]) => rentals.map(({ id }) => id);
