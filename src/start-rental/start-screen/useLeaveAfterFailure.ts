import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { BleHandler } from '@/catalogue/lock.types';
import { locks } from '@/catalogue/locks';
import { translate } from '@/localisation';
import { endRentalRoute } from '@/rental/routes';
import { Analytics, type Events } from '@/services/analytics';
import { isRecent, rentalReports, unlockFailedReport } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showAlert } from '@/shell/platform/alert';
import { openSystemSettings } from '@/shell/platform/systemSettings';
import { hideToast, showToast } from '@/shell/toast';

import type { StartFailure } from '../runner/unlockByPhone';

const READING_MS = 3_000;
const toast = { type: 'error', position: 'top', topOffset: 75, visibilityTime: 5_000 } as const;

type Redirect = Events['Start Rental BLE Failure Redirect'];
type Started = { rentalGid?: string; bleHandler?: BleHandler };

/**
 * Tells the rider why the start failed and leads on: to a return without charge where the lock did
 * not open, else home to the rental that runs or may run, or to the scan tab without one. A lock that
 * opens in the meantime calls it off. A rider who is elsewhere by then hears of it when the screen is
 * in front again.
 */
export function useLeaveAfterFailure(failure: StartFailure | undefined, started: Started) {
  const isFocused = useIsFocused();
  const [begunAt] = useState(Date.now);

  /** Promised is promised, also to a rider who does not come back here, or closes the app. */
  const keepPromise = useEffectEvent(() => {
    const unopened = failure && unopenedLock(failure, started);
    if (unopened) void rentalReports.add(unopened.rental_id, unlockFailedReport);
  });
  useEffect(() => keepPromise(), [failure]);

  /** Returns the way on. */
  const explain = useEffectEvent((reason: StartFailure) => {
    if (reason.errorType === 'BLUETOOTH_PERMISSION_DENIED') offerSettings();
    const unopened = unopenedLock(reason, started);
    if (!unopened) {
      const title = translate(reason.mayRun ? 'error' : 'failedToStart');
      showToast({ ...toast, title, message: reason.message });
      return reason.mayRun ? () => goHome() : () => leave(started.rentalGid, reason.message);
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
    // A phone that slept meanwhile may have missed that the lock opened: the return asks it.
    const bleUnlockFailed = isRecent(begunAt);
    return () =>
      endRentalRoute.open({ id: unopened.rental_id, ...unlockFailedReport, bleUnlockFailed });
  });

  useEffect(() => {
    if (!failure || !isFocused) return;
    const leadOn = explain(failure);
    let hasLeft = false;
    const timer = setTimeout(() => {
      hasLeft = true;
      leadOn();
    }, READING_MS);
    return () => {
      clearTimeout(timer);
      // The rider is elsewhere, or what was said no longer holds: the lock is tried again, or open.
      if (!hasLeft) hideToast();
    };
  }, [failure, isFocused]);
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

function leave(runningRental: string | undefined, message: string) {
  if (!runningRental) return goHome('/scan');
  // There the rental can be seen, and its lock tried again, however late the rider looks.
  goHome();
  // Who looks at another app meanwhile reads only this message, so it tells the reason as well.
  showToast({ ...toast, title: translate('youhaveanactiverental'), message });
}

function offerSettings() {
  showAlert(
    'Bluetooth Permission Required',
    'Bluetooth is needed to unlock this hardware. Please enable Bluetooth permissions for this app in Settings.',
    [
      { text: translate('components.button.cancel'), style: 'cancel' },
      { text: translate('openSettings'), onPress: () => void openSystemSettings() },
    ],
  );
}
