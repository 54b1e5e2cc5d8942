import { usePathname } from 'expo-router';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import { storedKeys, type PendingHullCheck } from '@/services/storage/storedKeys';

import {
  trackCompletedCheck,
  trackExpiredCheck,
  trackRedirect,
  trackRequiredCheck,
  trackStoredCheck,
} from './hullCheckEvents';
import { hullCheckRoute } from './hullCheckRoute';
import {
  hullCheckAge,
  type HullCheckOccasion,
  isOwedBy,
  mustRedirectToHullCheck,
  needsHullCheck,
} from './hullCheckRules';

type HullCheck = {
  state: {
    /** Null unless the signed-in rider owes a check. */
    pendingHullCheck: PendingHullCheck | null;
    isBlocked: boolean;
  };
  /** Call this once a new rental's lock is open. From then on, the rider of a kayak owes a check. */
  setRentalCreated: (rental: Omit<PendingHullCheck, 'type' | 'timestamp'>) => Promise<void>;
  markHullChecked: () => Promise<void>;
  /** Call this once a rental is over: its check is no longer owed. */
  dropHullCheck: (rentalGid: string) => Promise<void>;
};

const HullCheckContext = createContext<HullCheck | null>(null);

/** The router cannot redirect before it has opened the first screen. */
const REDIRECT_DELAY_MS = 1_500;

/** Stores which hull check a kayak's rider still owes, and redirects them to it, also after a restart. */
export function HullCheckProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const path = usePathname();
  const [stored, setStored] = useState<PendingHullCheck | null>(null);
  const owed = stored && isOwedBy(stored, user) ? stored : null;
  // After one redirect the rider may move freely, until they leave the app and come back.
  const wasRedirected = useRef(false);

  async function removeCheck() {
    try {
      await storedKeys.pendingHullCheck.remove();
      setStored(null);
      wasRedirected.current = false;
    } catch (error) {
      void Analytics.track('Damage Report Clear Error', failureDetails(error));
    }
  }

  /** Reads the check that an earlier run of the app may have stored, and removes it if it has expired. */
  async function restoreCheck() {
    try {
      const found = await storedKeys.pendingHullCheck.read();
      if (!found) return;
      const { hours, hasExpired } = hullCheckAge(found, Date.now());
      if (!hasExpired) {
        setStored(found);
        return found;
      }
      await removeCheck();
      trackExpiredCheck(found, hours);
    } catch (error) {
      void Analytics.track('Damage Report Check Error', failureDetails(error));
    }
  }

  async function setRentalCreated(rental: Omit<PendingHullCheck, 'type' | 'timestamp'>) {
    if (!needsHullCheck(rental.hardwareProductName)) return;

    const check: PendingHullCheck = { ...rental, type: 'start', timestamp: Date.now() };
    try {
      await storedKeys.pendingHullCheck.write(check);
      setStored(check);
      trackStoredCheck(check);
    } catch (error) {
      void Analytics.track('Damage Report Save Error', failureDetails(error));
    }
    trackRequiredCheck(check);
  }

  async function markHullChecked() {
    // The stored check is another rider's: keep it.
    if (stored && !owed) return;
    await removeCheck();
    if (owed) trackCompletedCheck(owed);
  }

  async function dropHullCheck(rentalGid: string) {
    const found = await storedKeys.pendingHullCheck.read().catch(() => null);
    if (found?.rentalGid === rentalGid) await removeCheck();
  }

  function redirectIfOwed(check: PendingHullCheck, occasion: HullCheckOccasion) {
    if (!isOwedBy(check, user) || !mustRedirectToHullCheck(path, occasion)) return;
    wasRedirected.current = true;
    trackRedirect(check, path);
    hullCheckRoute.open({ rental_id: check.rentalGid, source: 'startRental', recovery: true });
  }

  const restoreLatestCheck = useEffectEvent(restoreCheck);
  const redirectAfterOpening = useEffectEvent(redirectIfOwed);
  useEffect(() => {
    async function restoreAndRedirect(occasion: HullCheckOccasion) {
      const check = await restoreLatestCheck();
      if (check) redirectAfterOpening(check, occasion);
    }
    const redirectSoon = (occasion: HullCheckOccasion) =>
      setTimeout(() => void restoreAndRedirect(occasion), REDIRECT_DELAY_MS);

    let timer = redirectSoon('launch');
    const stopListening = onReturnToApp(() => {
      clearTimeout(timer);
      timer = redirectSoon('return to app');
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  const redirectOnNavigation = useEffectEvent(() => {
    if (owed && !wasRedirected.current) redirectIfOwed(owed, 'navigation');
  });
  useEffect(() => redirectOnNavigation(), [owed, path]);

  const state = { pendingHullCheck: owed, isBlocked: owed !== null };
  return (
    <HullCheckContext value={{ state, setRentalCreated, markHullChecked, dropHullCheck }}>
      {children}
    </HullCheckContext>
  );
}

export function useHullCheck() {
  const hullCheck = use(HullCheckContext);
  if (!hullCheck) throw new Error('useHullCheck must be used within HullCheckProvider');
  return hullCheck;
}
