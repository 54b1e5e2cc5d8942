import { router } from 'expo-router';
import { createContext, use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { endTracking } from '@/services/tracking/tracking';

import { replaceRoute } from './replaceRoute';
import { signedOutUser, type SessionUser } from './SessionUser';
import { forgetStoredUser, readStoredUser, session, storeUser } from './storedUser';
import { useProtectedRoute } from './useProtectedRoute';

type Auth = {
  user: SessionUser;
  /** Does not navigate: the caller chooses the next screen. */
  login: (phone: string, userToken: string, metadata: SessionUser['metadata']) => Promise<void>;
  /** Also opens the sign-up screen. */
  logout: () => Promise<void>;
  /** True until the stored sign-in has been read. */
  loading: boolean;
};

const AuthContext = createContext<Auth | undefined>(undefined);

export function AuthProvider({ children }: { children: ReactNode }) {
  const [user, setUser] = useState(session.user ?? signedOutUser);
  // True at first even for a known rider: screens navigate when loading ends, and must be mounted by then.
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

  // iOS may launch the app for tracking after a restart, before the phone is unlocked. Its storage
  // cannot be read then, so read the sign-in again when the rider opens the app.
  const readUserAgain = useEffectEvent(async () => {
    if (loading || user.userToken) return;
    const stored = await readStoredUser().catch(() => undefined);
    // If somebody has signed in meanwhile, the sign-in screen navigates.
    if (!stored?.userToken || session.user) return;
    setUser(stored);
    replaceRoute('/(dashboard)');
  });
  useEffect(() => onReturnToApp(() => void readUserAgain()), []);

  async function login(phone: string, userToken: string, metadata: SessionUser['metadata']) {
    const signedIn = { userToken, phone, metadata };
    await storeUser(signedIn);
    setUser(signedIn);
  }

  async function logout() {
    setUser(signedOutUser);
    // Not awaited: stopping may take long, and the rider must not wait for it.
    void stopTracking();
    await forgetStoredUser();
    // Otherwise "back" on the sign-up screen would lead to the signed-out rider's screens.
    if (router.canDismiss()) router.dismissAll();
    replaceRoute('/sign-up');
  }

  return <AuthContext value={{ user, login, logout, loading }}>{children}</AuthContext>;
}

async function stopTracking() {
  try {
    await endTracking();
  } catch (error) {
    void Analytics.track('Background Geo Stop Error', failureDetails(error));
  }
}

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within an AuthProvider');
  return auth;
}
