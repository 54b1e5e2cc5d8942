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
  /** Call this once a new rental's lock is open. Stores a pending check for units that need one. */
  setRentalCreated: (rental: Omit<PendingHullCheck, 'type' | 'timestamp'>) => Promise<void>;
  markHullChecked: () => Promise<void>;
  /** Call this once a rental is over: drops its pending check. */
  setRentalEnded: (rentalGid: string) => Promise<void>;
};

const HullCheckContext = createContext<HullCheck | null>(null);

/** The router cannot redirect before it has opened the first screen. */
const CHECK_DELAY_MS = 1_500;

/** Redirects riders who still owe a kayak's hull check to it, also after a restart of the app. */
export function HullCheckProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const path = usePathname();
  const [stored, setStored] = useState<PendingHullCheck | null>(null);
  const owed = stored && isOwedBy(stored, user) ? stored : null;
  // After one redirect the rider may move freely, until they leave the app and come back.
  const wasRedirected = useRef(false);

  function redirectToHullCheck(check: PendingHullCheck) {
    wasRedirected.current = true;
    trackRedirect(check, path);
    hullCheckRoute.open({ rental_id: check.rentalGid, source: 'startRental', recovery: true });
  }

  async function clearPendingCheck() {
    try {
      await storedKeys.pendingHullCheck.remove();
      setStored(null);
      wasRedirected.current = false;
    } catch (error) {
      void Analytics.track('Damage Report Clear Error', failureDetails(error));
    }
  }

  async function readPendingCheck() {
    try {
      const found = await storedKeys.pendingHullCheck.read();
      if (!found) return;
      const { hours, hasExpired } = hullCheckAge(found, Date.now());
      if (!hasExpired) {
        setStored(found);
        return found;
      }
      await clearPendingCheck();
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
    // Another rider owes the stored check: keep it.
    if (stored && !owed) return;
    await clearPendingCheck();
    if (owed) trackCompletedCheck(owed);
  }

  async function setRentalEnded(rentalGid: string) {
    const found = await storedKeys.pendingHullCheck.read().catch(() => null);
    if (found?.rentalGid === rentalGid) await clearPendingCheck();
  }

  const readLatestCheck = useEffectEvent(readPendingCheck);
  const redirectIfOwed = useEffectEvent(
    (found: PendingHullCheck | undefined, occasion: HullCheckOccasion) => {
      if (found && isOwedBy(found, user) && mustRedirectToHullCheck(path, occasion)) {
        redirectToHullCheck(found);
      }
    },
  );

  useEffect(() => {
    const checkSoon = (occasion: HullCheckOccasion) =>
      setTimeout(
        () => void readLatestCheck().then(found => redirectIfOwed(found, occasion)),
        CHECK_DELAY_MS,
      );
    let timer = checkSoon('launch');
    const stopListening = onReturnToApp(() => {
      clearTimeout(timer);
      timer = checkSoon('return to app');
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  const redirectOnNavigation = useEffectEvent(() => {
    if (owed && !wasRedirected.current && mustRedirectToHullCheck(path, 'navigation')) {
      redirectToHullCheck(owed);
    }
  });
  useEffect(() => redirectOnNavigation(), [owed, path]);

  const state = { pendingHullCheck: owed, isBlocked: owed !== null };
  return (
    <HullCheckContext value={{ state, setRentalCreated, markHullChecked, setRentalEnded }}>
      {children}
    </HullCheckContext>
  );
}

export function useHullCheck() {
  const hullCheck = use(HullCheckContext);
  if (!hullCheck) throw new Error('useHullCheck must be used within HullCheckProvider');
  return hullCheck;
}
