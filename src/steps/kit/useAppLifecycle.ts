import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { Analytics } from '@/services/analytics';
import type { OptionalId } from '@/services/analytics/events';
import { isPromptOpen } from '@/services/app-state';

type Screen = 'end_rental' | 'active_rental' | 'start_rental';
type Details = { rental_id?: OptionalId; hardware_id?: OptionalId };

/** Tracks when the app goes to the background and comes back while the screen is mounted. */
export function useAppLifecycle(screen: Screen, details: Details = {}) {
  const [properties] = useState({ screen, ...details });

  useEffect(() => {
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background' || state === 'inactive') {
        // A system prompt also makes the app inactive, but the rider has not left.
        if (isPromptOpen()) return;
        leftAt = Date.now();
        void Analytics.track('App Backgrounded', properties);
      } else if (state === 'active' && leftAt !== undefined) {
        const secondsAway = Math.round((Date.now() - leftAt) / 1_000);
        leftAt = undefined;
        void Analytics.track('App Foregrounded', {
          ...properties,
          time_in_background_seconds: secondsAway,
        });
      }
    });
    return () => subscription.remove();
  }, [properties]);
}
