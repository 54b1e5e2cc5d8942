import { useEffect, useEffectEvent } from 'react';

import { locks } from '@/catalogue/locks';
import type { BleHandler } from '@/catalogue/lock.types';
import { translate } from '@/localisation';
import { endRentalRoute } from '@/rental/routes';
import { Analytics, type Events } from '@/services/analytics';
import { goHome } from '@/shell/goHome';
import { hideToast, showToast } from '@/shell/toast';

import type { StartFailure } from '../runner/unlockByPhone';

const READING_MS = 3_000;
const toast = { type: 'error', position: 'top', topOffset: 75, visibilityTime: 5_000 } as const;

type Redirect = Events['Start Rental BLE Failure Redirect'];
type Started = { rentalGid: string | undefined; bleHandler: BleHandler | undefined };

/**
 * Tells the rider why the start failed and leads on: to a return without charge where the lock did
 * not open, else home to the rental that runs, or to the scan tab without one. A lock that opens in
 * the meantime calls it off.
 */
export function useLeaveAfterFailure(failure: StartFailure | undefined, started: Started) {
  /** Returns the way on. */
  const explain = useEffectEvent((reason: StartFailure) => {
    const unopened = unopenedLock(reason, started);
    if (!unopened) {
      showToast({ ...toast, title: translate('failedToStart'), message: reason.message });
      return () => leave(started.rentalGid);
    }
    void Analytics.track('Start Rental BLE Failure Redirect', {
      ...unopened,
      error_message: reason.message,
      timestamp: new Date().toISOString(),
    });
    showToast({
      ...toast,
      title: translate('bleUnlockFailed.title'),
      message: translate('bleUnlockFailed.message'),
    });
    return () => endWithoutCharge(unopened.rental_id);
  });

  useEffect(() => {
    if (!failure) return;
    const leadOn = explain(failure);
    let hasLeft = false;
    const timer = setTimeout(() => {
      hasLeft = true;
      leadOn();
    }, READING_MS);
    return () => {
      clearTimeout(timer);
      // The lock is being tried again, or has opened: what was said no longer holds.
      if (!hasLeft) hideToast();
    };
  }, [failure]);
}

const lockFailures: Redirect['error_type'][] = [
  'BLUETOOTH_MAX_ATTEMPTS',
  'BLUETOOTH_TIMEOUT',
  'BLUETOOTH_UNLOCK_ERROR',
];

/** Undefined where the rental never began, or can still be used: from the home it opens again. */
function unopenedLock({ errorType }: StartFailure, { rentalGid, bleHandler }: Started) {
  const error_type = lockFailures.find(type => type === errorType);
  return rentalGid && error_type && bleHandler && locks[bleHandler].endsUnopened
    ? { rental_id: rentalGid, error_type, ble_handler: bleHandler }
    : undefined;
}

function endWithoutCharge(id: string) {
  endRentalRoute.open({
    id,
    bleUnlockFailed: true,
    earlyEndReported: true,
    earlyEndTags: ['failed_to_unlock'],
    earlyEndNote: 'BLE unlock failed during start rental',
    noCharge: true,
    source: 'startRental',
  });
}

function leave(runningRental: string | undefined) {
  if (!runningRental) return goHome('/scan');
  // There the rental can be seen, and its lock tried again, however late the rider looks.
  goHome();
  showToast({ ...toast, title: translate('youhaveanactiverental') });
}
