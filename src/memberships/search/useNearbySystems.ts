import { useEffect, useEffectEvent, useRef } from 'react';

import { useStations } from '@/maps/useStations';
import { useAuth } from '@/services/auth';
import { position } from '@/services/position';
import { withTimeout } from '@/services/withTimeout';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import { computeNearbyFromCoords } from './computeNearbyFromCoords';

type NearbySystemsOptions = {
  /** Called at most once, and only if location is allowed already. */
  onFoundAutomatically: (systemGids: string[]) => void;
  /** Called when the rider has asked for the systems nearby. */
  onFound: (systemGids: string[]) => void;
};

/** Finds the systems near the rider: once by itself, and whenever the rider asks. */
export function useNearbySystems({ onFoundAutomatically, onFound }: NearbySystemsOptions) {
  const { phone, userToken } = useAuth().user;
  const stations = useStations(phone, userToken);
  const loadedStations = stations.data?.message;

  const hasSearched = useRef(false);
  const searchAutomatically = useEffectEvent(async () => {
    if (hasSearched.current || !loadedStations) return;
    hasSearched.current = true;
    if (!(await position.isAllowed())) return;
    const systems = computeNearbyFromCoords(await withTimeout(position.current()), loadedStations);
    if (systems.length) onFoundAutomatically(systems);
  });
  const hasStations = !!loadedStations?.length;
  useEffect(() => {
    // Failures need no message: the rider did not start this search, and can start one.
    if (hasStations) searchAutomatically().catch(() => {});
  }, [hasStations]);

  /** The stations, fetched again if the first try failed. */
  async function loadStations() {
    if (loadedStations) return loadedStations;
    // Waits only briefly: offline no stations come, and late ones start `searchAutomatically`.
    const refetched = await withTimeout(stations.refetch(), 3_000).catch(() => undefined);
    return refetched?.data?.message ?? [];
  }

  const { submit: handleFindNearest, isSubmitting: isLooking } = useSubmit(async () => {
    const rider = await locateRider();
    if (!rider) return;
    const allStations = await loadStations();
    const systems = computeNearbyFromCoords(rider, allStations);
    if (systems.length) onFound(systems);
    else if (allStations.length) showToast({ type: 'info', title: 'No systems within your area' });
    else showToast({ type: 'error', title: 'No systems found nearby' });
  });

  return { handleFindNearest, isLooking };
}

/** Asks for permission if needed. Answers undefined once the rider has been shown what went wrong. */
async function locateRider() {
  try {
    if (await position.askPermission()) return await withTimeout(position.current());
    showToast({
      type: 'error',
      title: 'Location needed',
      message: 'Enable location to find memberships near you',
    });
  } catch {
    showToast({ type: 'error', title: "Couldn't get your location" });
  }
  return undefined;
}
