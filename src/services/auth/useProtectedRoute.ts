import { useSegments } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { replaceRoute } from './replaceRoute';
import { signedOutUser, type SessionUser } from './SessionUser';

/**
 * Redirects signed-in riders from the sign-in screens to the dashboard, and riders whose token is lost to
 * the sign-up screen. Does nothing while nobody is signed in: screens that need a rider check that.
 */
export function useProtectedRoute(user: SessionUser, isLoading: boolean) {
  const [group] = useSegments();

  const redirect = useEffectEvent(() => {
    if (user === signedOutUser) return;
    if (user.userToken && group === '(auth)') replaceRoute('/(dashboard)');
    // The legal pages stay open: the sign-up screen links to them.
    if (!user.userToken && group !== '(auth)' && group !== 'legal') replaceRoute('/sign-up');
  });
  // `user` is not a dependency, because signing in and signing out navigate by themselves.
  useEffect(() => {
    if (!isLoading) redirect();
  }, [isLoading, group]);
}
