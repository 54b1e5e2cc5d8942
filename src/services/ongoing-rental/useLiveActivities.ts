import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import type { Rental } from '@/services/records';

import { liveActivitiesService } from './LiveActivitiesService';
import { convertRentalToParams, hasKnownEnd } from './rentalParams';

/** For a moment a new home may stand beside the one that it replaces. */
let screens = 0;

/** Keeps the notifications of the rider's running rentals as long as the screen is there. */
export function useLiveActivities(rentals: readonly Rental[]) {
  const shownValues = JSON.stringify(rentals.filter(hasKnownEnd).map(convertRentalToParams));
  const sync = useEffectEvent(() => liveActivitiesService.syncWithActiveRentals(rentals));

  useEffect(() => {
    sync().catch((error: unknown) => {
      void Analytics.track('Live Activity Sync Error', failureDetails(error));
    });
  }, [shownValues]);

  useEffect(() => {
    screens++;
    return () => {
      screens--;
      // An Android app that records a ride loses only its screens when its rider swipes it away.
      if (screens || AppState.currentState === 'background') return;
      liveActivitiesService.cleanup().catch((error: unknown) => {
        void Analytics.track('Live Activity Cleanup Error', failureDetails(error));
      });
    };
  }, []);
}
