import { router, usePathname } from 'expo-router';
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
import { storedKeys, type PendingDamageReport } from '@/services/storage/storedKeys';

import { hoursOwed, isOwedBy, mustLeave, needsHullCheck } from './guardRules';

type RentalFlow = {
  state: {
    /** The report that the signed-in rider owes. */
    pendingDamageReport: PendingDamageReport | null;
    isBlocked: boolean;
  };
  /** To be called as soon as the rental exists, whatever its hardware. */
  setRentalCreated: (rental: Omit<PendingDamageReport, 'type' | 'timestamp'>) => Promise<void>;
  markDamageReportCompleted: () => Promise<void>;
  /** To be called as soon as a rental is over: nothing is owed for it any more. */
  setRentalEnded: (rentalGid: string) => Promise<void>;
};

const RentalFlowContext = createContext<RentalFlow | null>(null);

/** Lets the router and the first screen settle. */
const CHECK_DELAY_MS = 1_500;

/** Leads a rider who still owes a kayak's hull check back to it, also after a restart. */
export function RentalFlowProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const path = usePathname();
  const [stored, setStored] = useState<PendingDamageReport | null>(null);
  const report = stored && isOwedBy(stored, user) ? stored : null;
  // Sent there once, the rider may look around until they leave the app and come back.
  const wasSent = useRef(false);

  function sendToReport({ rentalId, rentalGid }: PendingDamageReport) {
    wasSent.current = true;
    void Analytics.track('force_navigate_to_damage_report', {
      rental_id: rentalId,
      from_path: path,
    });
    router.replace({
      pathname: '/reportIssue/[rental_id]',
      params: { rental_id: rentalGid, source: 'startRental', recovery: 'true' },
    });
  }

  async function clearReport() {
    try {
      await storedKeys.pendingDamageReport.remove();
      setStored(null);
      wasSent.current = false;
    } catch (error) {
      void Analytics.track('Damage Report Clear Error', failureDetails(error));
    }
  }

  async function findReport() {
    try {
      const found = await storedKeys.pendingDamageReport.read();
      if (!found) return;
      const { hours, hasExpired } = hoursOwed(found, Date.now());
      if (!hasExpired) {
        setStored(found);
        return found;
      }
      await clearReport();
      void Analytics.track('damage_report_expired', {
        rental_id: found.rentalId,
        type: found.type,
        hours_elapsed: hours,
      });
    } catch (error) {
      void Analytics.track('Damage Report Check Error', failureDetails(error));
    }
  }

  async function setRentalCreated(rental: Omit<PendingDamageReport, 'type' | 'timestamp'>) {
    const { rentalId, hardwareProductName } = rental;
    if (!needsHullCheck(hardwareProductName)) return;

    const created: PendingDamageReport = { ...rental, type: 'start', timestamp: Date.now() };
    const facts = { rental_id: rentalId, hardware_product_name: hardwareProductName };
    try {
      await storedKeys.pendingDamageReport.write(created);
      setStored(created);
      void Analytics.track('damage_report_pending_saved', { ...facts, type: created.type });
    } catch (error) {
      void Analytics.track('Damage Report Save Error', failureDetails(error));
    }
    void Analytics.track('rental_requires_damage_report', facts);
  }

  async function markDamageReportCompleted() {
    // What another rider owes is not settled by this one's report.
    if (stored && !report) return;
    await clearReport();
    if (!report) return;
    void Analytics.track('damage_report_completed_from_recovery', {
      rental_id: report.rentalId,
      type: report.type,
    });
  }

  async function setRentalEnded(rentalGid: string) {
    const owed = await storedKeys.pendingDamageReport.read().catch(() => null);
    if (owed?.rentalGid === rentalGid) await clearReport();
  }

  const check = useEffectEvent(findReport);
  const leadBack = useEffectEvent((found: PendingDamageReport | undefined) => {
    if (found && isOwedBy(found, user) && mustLeave(path, 'returning')) sendToReport(found);
  });

  useEffect(() => {
    let timer = setTimeout(() => void check(), CHECK_DELAY_MS);
    const stopListening = onReturnToApp(() => {
      clearTimeout(timer);
      timer = setTimeout(() => void check().then(found => leadBack(found)), CHECK_DELAY_MS);
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  const keepToReport = useEffectEvent(() => {
    if (report && !wasSent.current && mustLeave(path, 'moving')) sendToReport(report);
  });
  useEffect(() => keepToReport(), [report, path]);

  const state = { pendingDamageReport: report, isBlocked: report !== null };
  return (
    <RentalFlowContext
      value={{ state, setRentalCreated, markDamageReportCompleted, setRentalEnded }}
    >
      {children}
    </RentalFlowContext>
  );
}

export function useRentalFlow() {
  const flow = use(RentalFlowContext);
  if (!flow) throw new Error('useRentalFlow must be used within RentalFlowProvider');
  return flow;
}
