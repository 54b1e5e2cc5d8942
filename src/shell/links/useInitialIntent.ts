import { router, usePathname } from 'expo-router';
import { useEffect } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';

import { incomingLinks } from './incomingLinks';
import { openAddress } from './openAddress';
import { rentalInLink } from './rentalInLink';

/** By then the app has chosen its first screen, and the rental opens over it. */
const FIRST_SCREEN_MS = 1_000;

/** What a link can open and only a signed-in rider can use. */
const forRiders = /^\/(hardware|rentalDetails)\//;

/** Opens the running rental that a link from outside names. */
export function useInitialIntent() {
  const { user, loading } = useAuth();
  const path = usePathname();
  const mustSignIn = !loading && !user.userToken && forRiders.test(path);

  useEffect(() => {
    if (mustSignIn) router.dismissTo('/sign-up');
  }, [mustSignIn]);

  useEffect(() => {
    let opening: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    async function openLaunchLink() {
      const url = await incomingLinks.launchLink();
      if (url && !isOver) opening = setTimeout(() => openRental(url), FIRST_SCREEN_MS);
    }
    openLaunchLink().catch(error =>
      Analytics.track('Initial URL Handling Error', failureDetails(error)),
    );
    const stopListening = incomingLinks.onLink(openRental);

    return () => {
      isOver = true;
      clearTimeout(opening);
      stopListening();
    };
  }, []);
}

function openRental(url: string) {
  const id = rentalInLink(url);
  if (id) openAddress(`/rentalDetails/active/${encodeURIComponent(id)}`);
}

export function InitialIntentHandler() {
  useInitialIntent();
  return null;
}
