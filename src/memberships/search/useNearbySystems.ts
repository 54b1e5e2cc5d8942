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

  const hasSearchedAutomatically = useRef(false);
  const searchAutomatically = useEffectEvent(async () => {
    if (hasSearchedAutomatically.current || !loadedStations) return;
    hasSearchedAutomatically.current = true;
    if (!(await position.isAllowed())) return;
    const systems = computeNearbyFromCoords(await withTimeout(position.current()), loadedStations);
    if (systems.length) onFoundAutomatically(systems);
  });
  const hasStations = !!loadedStations?.length;
  useEffect(() => {
    // Failures need no message: the rider did not start this search, and can start one.
    if (hasStations) searchAutomatically().catch(() => {});
  }, [hasStations]);

  async function loadStations() {
    if (loadedStations) return loadedStations;
    // Wait only briefly: offline, no stations come. If they come late, `searchAutomatically` runs.
    const refetched = await withTimeout(stations.refetch(), 3_000).catch(() => undefined);
    return refetched?.data?.message || [];
  }

  const { submit: handleFindNearest, isSubmitting: isLooking } = useSubmit(async () => {
    const riderPosition = await locateRider();
    if (!riderPosition) return;
    const allStations = await loadStations();
    const systems = computeNearbyFromCoords(riderPosition, allStations);
    if (systems.length) onFound(systems);
    else if (allStations.length) showToast({ type: 'info', title: 'No systems within your area' });
    else showToast({ type: 'error', title: 'No systems found nearby' });
  });

  return { handleFindNearest, isLooking };
}

/** Asks for permission if needed. Resolves to undefined after a toast has said what went wrong. */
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
