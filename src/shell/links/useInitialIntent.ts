import { router, usePathname } from 'expo-router';
import { useEffect } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';

import { incomingLinks } from './incomingLinks';
import { openAddress } from './openAddress';
import { rentalIdInLink } from './rentalIdInLink';

/** Gives the app's first screen time to appear, so that the rental opens over it. */
const FIRST_SCREEN_MS = 1_000;

/** The screens that a link can open but only a signed-in rider can use. */
const riderScreens = /^\/(hardware|rentalDetails)\//;

/** Opens the running rental that a link names. Sends signed-out riders on `riderScreens` to sign-up. */
export function useInitialIntent() {
  const { user, loading } = useAuth();
  const path = usePathname();
  const mustSignIn = !loading && !user.userToken && riderScreens.test(path);

  useEffect(() => {
    if (mustSignIn) router.dismissTo('/sign-up');
  }, [mustSignIn]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isUnmounted = false;

    async function openLaunchLink() {
      const url = await incomingLinks.launchLink();
      if (url && !isUnmounted) timer = setTimeout(() => openRental(url), FIRST_SCREEN_MS);
    }
    openLaunchLink().catch(error =>
      Analytics.track('Initial URL Handling Error', failureDetails(error)),
    );
    const stopListening = incomingLinks.onLink(openRental);

    return () => {
      isUnmounted = true;
      clearTimeout(timer);
      stopListening();
    };
  }, []);
}

function openRental(url: string) {
  const id = rentalIdInLink(url);
  if (id) openAddress(`/rentalDetails/active/${encodeURIComponent(id)}`);
}

export function InitialIntentHandler() {
  useInitialIntent();
  return null;
}
