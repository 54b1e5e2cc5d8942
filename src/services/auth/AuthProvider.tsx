import { router } from 'expo-router';
import { createContext, use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { rentalReports } from '@/services/rental-reports';
import { endTracking } from '@/services/tracking/tracking';

import { replaceRoute } from './replaceRoute';
import { signedOutUser, type SessionUser } from './SessionUser';
import { forgetStoredUser, readStoredUser, session, storeUser } from './storedUser';
import { useProtectedRoute } from './useProtectedRoute';

type Auth = {
  user: SessionUser;
  /** The caller chooses the next screen. */
  login: (phone: string, userToken: string, metadata: SessionUser['metadata']) => Promise<void>;
  /** Ends on the sign-up screen. */
  logout: () => Promise<void>;
  /** True until the phone has been asked who is signed in. */
  loading: boolean;
};

const AuthContext = createContext<Auth | undefined>(undefined);

export function AuthProvider({ children }: { children: ReactNode }) {
  const [user, setUser] = useState(session.user ?? signedOutUser);
  // Also for a rider known from the start: screens act on this, and can't before they are drawn.
  const [loading, setLoading] = useState(true);
  useProtectedRoute(user, loading);

  useEffect(() => {
    async function load() {
      const stored = await readStoredUser().catch(() => undefined);
      if (stored) setUser(stored);
      setLoading(false);
    }
    void load();
  }, []);

  // An iPhone that restarts during a ride starts the app while its stores are still locked.
  const lookAgain = useEffectEvent(async () => {
    if (loading || user.userToken) return;
    const stored = await readStoredUser().catch(() => undefined);
    // Whoever has signed in meanwhile is led on already.
    if (!stored?.userToken || session.user) return;
    setUser(stored);
    replaceRoute('/(dashboard)');
  });
  useEffect(() => onReturnToApp(() => void lookAgain()), []);

  async function login(phone: string, userToken: string, metadata: SessionUser['metadata']) {
    const signedIn = { userToken, phone, metadata };
    // Whose token the phone has lost has never signed out.
    const former = user.metadata.id;
    if (former && former !== metadata.id) void forgetReports();
    await storeUser(signedIn);
    setUser(signedIn);
  }

  async function logout() {
    setUser(signedOutUser);
    // Not awaited: a phone that is slow to stop must not hold the rider back.
    void stopFollowing();
    void forgetReports();
    await forgetStoredUser();
    // Otherwise the way back from sign-up would lead to the screens of nobody.
    if (router.canDismiss()) router.dismissAll();
    replaceRoute('/sign-up');
  }

  return <AuthContext value={{ user, login, logout, loading }}>{children}</AuthContext>;
}

/** Never fails: the rider signs out all the same. */
async function stopFollowing() {
  try {
    await endTracking();
  } catch (error) {
    void Analytics.track('Background Geo Stop Error', failureDetails(error));
  }
}

/** Photos and notes of this rider's rentals. */
async function forgetReports() {
  try {
    await rentalReports.forgetAll();
  } catch (error) {
    void Analytics.track('Damage Report Clear Error', failureDetails(error));
  }
}

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within an AuthProvider');
  return auth;
}
