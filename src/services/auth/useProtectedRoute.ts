import { useSegments } from 'expo-router';
import { useEffect } from 'react';

import { replaceRoute } from './replaceRoute';
import { readStoredUser } from './storedUser';

/**
 * Keeps a signed-in rider out of the sign-in screens. It asks the store, which knows of a sign-in
 * before the screens do. A signed-out rider may stay: sign-up links to the partner's legal pages.
 */
export function useProtectedRoute() {
  const segments = useSegments();

  useEffect(() => {
    const isSigningIn = segments[0] === '(auth)';

    async function guard() {
      const user = await readStoredUser();
      if (!user) return;
      if (user.userToken && isSigningIn) replaceRoute('/(dashboard)');
      if (!user.userToken && !isSigningIn) replaceRoute('/sign-up');
    }
    guard().catch(() => {});
  }, [segments]);
}
