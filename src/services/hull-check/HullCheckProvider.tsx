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

import { hoursOwed, isOwedBy, mustLeave, needsHullCheck } from './guardRules';
import { hullCheckRoute } from './hullCheckRoute';

type HullCheck = {
  state: {
    /** The one that the signed-in rider owes. */
    pendingHullCheck: PendingHullCheck | null;
    isBlocked: boolean;
  };
  /** To be called as soon as a new rental's lock is open, whatever its hardware. */
  setRentalCreated: (rental: Omit<PendingHullCheck, 'type' | 'timestamp'>) => Promise<void>;
  markHullChecked: () => Promise<void>;
  /** To be called as soon as a rental is over: nothing is owed for it any more. */
  setRentalEnded: (rentalGid: string) => Promise<void>;
};

const HullCheckContext = createContext<HullCheck | null>(null);

/** Lets the router and the first screen settle. */
const CHECK_DELAY_MS = 1_500;

/** Leads a rider who still owes a kayak's hull check back to it, also after a restart. */
export function HullCheckProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const path = usePathname();
  const [stored, setStored] = useState<PendingHullCheck | null>(null);
  const owed = stored && isOwedBy(stored, user) ? stored : null;
  // Sent there once, the rider may look around until they leave the app and come back.
  const wasSent = useRef(false);

  function sendToCheck({ rentalId, rentalGid }: PendingHullCheck) {
    wasSent.current = true;
    void Analytics.track('force_navigate_to_damage_report', {
      rental_id: rentalId,
      from_path: path,
    });
    hullCheckRoute.open({ rental_id: rentalGid, source: 'startRental', recovery: true });
  }

  async function clearCheck() {
    try {
      await storedKeys.pendingHullCheck.remove();
      setStored(null);
      wasSent.current = false;
    } catch (error) {
      void Analytics.track('Damage Report Clear Error', failureDetails(error));
    }
  }

  async function findCheck() {
    try {
      const found = await storedKeys.pendingHullCheck.read();
      if (!found) return;
      const { hours, hasExpired } = hoursOwed(found, Date.now());
      if (!hasExpired) {
        setStored(found);
        return found;
      }
      await clearCheck();
      void Analytics.track('damage_report_expired', {
        rental_id: found.rentalId,
        type: found.type,
        hours_elapsed: hours,
      });
    } catch (error) {
      void Analytics.track('Damage Report Check Error', failureDetails(error));
    }
  }

  async function setRentalCreated(rental: Omit<PendingHullCheck, 'type' | 'timestamp'>) {
    const { rentalId, hardwareProductName } = rental;
    if (!needsHullCheck(hardwareProductName)) return;

    const created: PendingHullCheck = { ...rental, type: 'start', timestamp: Date.now() };
    const facts = { rental_id: rentalId, hardware_product_name: hardwareProductName };
    try {
      await storedKeys.pendingHullCheck.write(created);
      setStored(created);
      void Analytics.track('damage_report_pending_saved', { ...facts, type: created.type });
    } catch (error) {
      void Analytics.track('Damage Report Save Error', failureDetails(error));
    }
    void Analytics.track('rental_requires_damage_report', facts);
  }

  async function markHullChecked() {
    // What another rider owes is not settled by this one's check.
    if (stored && !owed) return;
    await clearCheck();
    if (!owed) return;
    void Analytics.track('damage_report_completed_from_recovery', {
      rental_id: owed.rentalId,
      type: owed.type,
    });
  }

  async function setRentalEnded(rentalGid: string) {
    const found = await storedKeys.pendingHullCheck.read().catch(() => null);
    if (found?.rentalGid === rentalGid) await clearCheck();
  }

  const check = useEffectEvent(findCheck);
  const leadBack = useEffectEvent(
    (found: PendingHullCheck | undefined, moment: 'opening' | 'returning') => {
      if (found && isOwedBy(found, user) && mustLeave(path, moment)) sendToCheck(found);
    },
  );

  useEffect(() => {
    const lookSoon = (moment: 'opening' | 'returning') =>
      setTimeout(() => void check().then(found => leadBack(found, moment)), CHECK_DELAY_MS);
    let timer = lookSoon('opening');
    const stopListening = onReturnToApp(() => {
      clearTimeout(timer);
      timer = lookSoon('returning');
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  const keepToCheck = useEffectEvent(() => {
    if (owed && !wasSent.current && mustLeave(path, 'moving')) sendToCheck(owed);
  });
  useEffect(() => keepToCheck(), [owed, path]);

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
