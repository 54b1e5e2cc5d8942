import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import type { Rental } from '@/services/records';

import { liveActivitiesService } from './LiveActivitiesService';
import { convertRentalToParams, hasKnownEnd } from './rentalParams';

/** For a moment a new home may stand beside the one that it replaces. */
let screens = 0;

/**
 * Keeps the notifications of the rider's running rentals as long as the screen is there. While the
 * list is undefined nothing is known yet and the notifications of an earlier run stay.
 */
export function useLiveActivities(
  rentals: readonly Rental[] | undefined,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const [state, setState] = useState(() => liveActivitiesService.getState());
  const known = enabled ? rentals : undefined;
  const shownValues = known && JSON.stringify(known.filter(hasKnownEnd).map(convertRentalToParams));

  const refresh = async () => {
    if (known) await liveActivitiesService.syncWithActiveRentals(known);
  };
  const sync = useEffectEvent(refresh);

  useEffect(() => {
    if (!shownValues) return;
    let isLeft = false;
    sync()
      .then(() => {
        if (!isLeft) setState(liveActivitiesService.getState());
      })
      .catch((error: unknown) => {
        void Analytics.track('Live Activity Sync Error', failureDetails(error));
      });
    return () => {
      isLeft = true;
    };
  }, [shownValues]);

  useEffect(() => {
    screens++;
    return () => {
      screens--;
      if (screens) return;
      liveActivitiesService.cleanup().catch((error: unknown) => {
        void Analytics.track('Live Activity Cleanup Error', failureDetails(error));
      });
    };
  }, []);

  return { state, refresh, activeCount: state.activeCount };
}
