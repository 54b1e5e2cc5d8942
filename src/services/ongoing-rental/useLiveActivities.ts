import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import type { Rental } from '@/services/records';

import { liveActivitiesService } from './LiveActivitiesService';
import { convertRentalToParams, hasKnownEnd } from './rentalParams';

/** Counted, because a new home screen may mount before the old one unmounts. */
let mountedScreens = 0;

/** Shows a notification for each running rental as long as the screen is mounted. */
export function useLiveActivities(rentals: readonly Rental[]) {
  const shownValues = JSON.stringify(rentals.filter(hasKnownEnd).map(convertRentalToParams));
  const sync = useEffectEvent(() => liveActivitiesService.syncWithActiveRentals(rentals));

  useEffect(() => {
    sync().catch((error: unknown) => {
      void Analytics.track('Live Activity Sync Error', failureDetails(error));
    });
  }, [shownValues]);

  useEffect(() => {
    mountedScreens += 1;
    return () => {
      mountedScreens -= 1;
      // Swiping away an Android app that records a ride unmounts its screens only: the ride goes on.
      if (mountedScreens > 0 || AppState.currentState === 'background') return;
      liveActivitiesService.cleanup().catch((error: unknown) => {
        void Analytics.track('Live Activity Cleanup Error', failureDetails(error));
      });
    };
  }, []);
}
