import { useEffect, useEffectEvent, useRef } from 'react';

import { useStations } from '@/maps/useStations';
import { useAuth } from '@/services/auth';
import { inTime } from '@/services/inTime';
import { position } from '@/services/position';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import { computeNearbyFromCoords } from './computeNearbyFromCoords';

type Found = (systemGids: string[]) => void;

/**
 * Looks for the systems around the rider: by itself as soon as it can without a question, and
 * whenever the rider asks.
 */
export function useNearbySystems({ onFirst, onFound }: { onFirst: Found; onFound: Found }) {
  const { phone, userToken } = useAuth().user;
  const stations = useStations(phone, userToken);
  const list = stations.data?.message;

  const hasLooked = useRef(false);
  const lookAlone = useEffectEvent(async () => {
    if (hasLooked.current || !list) return;
    hasLooked.current = true;
    if (!(await position.isAllowed())) return;
    const systems = computeNearbyFromCoords(await inTime(position.current()), list);
    if (systems.length) onFirst(systems);
  });
  const hasStations = !!list?.length;
  useEffect(() => {
    // The rider has asked for nothing yet, and can still do so.
    if (hasStations) lookAlone().catch(() => {});
  }, [hasStations]);

  const { submit: handleFindNearest, isSubmitting: isLooking } = useSubmit(async () => {
    let here;
    try {
      if (!(await position.askPermission())) {
        showToast({
          type: 'error',
          title: 'Location needed',
          message: 'Enable location to find memberships near you',
        });
        return;
      }
      here = await inTime(position.current());
    } catch {
      showToast({ type: 'error', title: "Couldn't get your location" });
      return;
    }

    // Without a network the list never comes. If it is only late, `lookAlone` sees to it then.
    const asked = list ? undefined : await inTime(stations.refetch(), 3_000).catch(() => undefined);
    const known = list ?? asked?.data?.message ?? [];
    const systems = computeNearbyFromCoords(here, known);
    if (systems.length) onFound(systems);
    else if (known.length) showToast({ type: 'info', title: 'No systems within your area' });
    else showToast({ type: 'error', title: 'No systems found nearby' });
  });

  return { handleFindNearest, isLooking };
}
