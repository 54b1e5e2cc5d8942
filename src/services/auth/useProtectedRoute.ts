import { useSegments } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { replaceRoute } from './replaceRoute';
import { signedOutUser, type SessionUser } from './SessionUser';

/**
 * Keeps a signed-in rider out of the sign-in screens, and sends one whose token is lost there.
 * Nobody at all may stay: screens that need a rider see to that themselves.
 */
export function useProtectedRoute(user: SessionUser, isLoading: boolean) {
  const [group] = useSegments();

  const guard = useEffectEvent(() => {
    if (user === signedOutUser) return;
    if (user.userToken && group === '(auth)') replaceRoute('/(dashboard)');
    // Sign-up links to the partner's legal pages.
    if (!user.userToken && group !== '(auth)' && group !== 'legal') replaceRoute('/sign-up');
  });
  // Not when somebody signs in or out: both lead on by themselves.
  useEffect(() => {
    if (!isLoading) guard();
  }, [isLoading, group]);
}
