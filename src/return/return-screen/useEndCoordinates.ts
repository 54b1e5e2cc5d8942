import { useRef } from 'react';

import { ensureRentalPermissions } from '@/services/permissions';
import type { RentalSystem } from '@/services/records';
import { useBackgroundGeolocation } from '@/services/tracking';
import { withTimeout } from '@/services/withTimeout';
import { getEndRentalCoords } from '@/steps';

/** How long riders may take to answer the phone's permission prompts. */
const LONGEST_PROMPT_MS = 60_000;

type Point = { lat: number; lng: number };

/** Finds where the rental ends: by GPS, else from the tracking of the ride, else from the location step. */
export function useEndCoordinates(rentalId: string, system: RentalSystem | undefined) {
  const { currentLocation } = useBackgroundGeolocation({ rentalId });
  // A ref, not state: the location step may end the rental before the next render.
  const checkedPoint = useRef<Point>(undefined);

  async function findEndCoordinates(): Promise<Point | undefined> {
    const mayUseGps = system?.use_user_device_gps === true && (await ensureLocationAccess());
    const current = mayUseGps ? await getEndRentalCoords() : null;
    if (current) return current;

    const tracked = currentLocation?.coords;
    return tracked ? { lat: tracked.latitude, lng: tracked.longitude } : checkedPoint.current;
  }

  function handleLocationResolved(point: Point) {
    checkedPoint.current = point;
  }

  return { findEndCoordinates, handleLocationResolved };
}

/** An unanswered prompt counts as a refusal, so that the rental still ends. */
async function ensureLocationAccess() {
  try {
    return (await withTimeout(ensureRentalPermissions(), LONGEST_PROMPT_MS)).success;
  } catch {
    return false;
  }
}
