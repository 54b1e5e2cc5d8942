import { useRef } from 'react';

import { inTime } from '@/services/inTime';
import { ensureRentalPermissions } from '@/services/permissions';
import type { RentalSystem } from '@/services/records';
import { useBackgroundGeolocation } from '@/services/tracking';
import { getEndRentalCoords } from '@/steps';

/** Enough to read the system's questions. */
const LONGEST_PROMPT_MS = 60_000;

type Point = { lat: number; lng: number };

/** Where a rental ends, from whoever knows it best. */
export function useEndPlace(rentalId: string, system: RentalSystem | undefined) {
  const { currentLocation } = useBackgroundGeolocation({ rentalId });
  // No state: the check of the location may end the rental before the screen is drawn again.
  const checkedPoint = useRef<Point>(undefined);

  async function findPlace(): Promise<Point | undefined> {
    const isAllowed = system?.use_user_device_gps === true && (await mayReadPosition());
    const here = isAllowed ? await getEndRentalCoords() : null;
    if (here) return here;

    const tracked = currentLocation?.coords;
    return tracked ? { lat: tracked.latitude, lng: tracked.longitude } : checkedPoint.current;
  }

  function handleLocationResolved(point: Point) {
    checkedPoint.current = point;
  }

  return { findPlace, handleLocationResolved };
}

/** A phone that never answers must not keep the rental running. */
async function mayReadPosition() {
  try {
    return (await inTime(ensureRentalPermissions(), LONGEST_PROMPT_MS)).success;
  } catch {
    return false;
  }
}
