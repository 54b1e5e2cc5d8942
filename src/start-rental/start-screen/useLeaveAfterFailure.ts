import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { BleHandler } from '@/catalogue/lock.types';
import { lockTraits } from '@/catalogue/locks';
import { translate } from '@/localisation';
import { endRentalRoute } from '@/rental/routes';
import { Analytics, type Events } from '@/services/analytics';
import { isRecent, unlockFailedReport, rentalReports } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showAlert } from '@/shell/platform/alert';
import { openSystemSettings } from '@/shell/platform/systemSettings';
import { hideToast, showToast } from '@/shell/toast';

import type { StartFailure } from '../runner/startRun.types';

const READING_MS = 3_000;
const toast = { type: 'error', position: 'top', topOffset: 75, visibilityTime: 5_000 } as const;

type RedirectEvent = Events['Start Rental BLE Failure Redirect'];
type UnusableRental = Pick<RedirectEvent, 'error_type' | 'ble_handler'> & { rental_id: string };
type StartedRental = { rentalGid?: string; bleHandler?: BleHandler };

/**
 * Tells the rider why the start failed, and leaves the screen a few seconds later: for a return without
 * charge if the lock did not open, else for the home screen, or for the scan tab if no rental runs. A
 * lock that opens meanwhile cancels this. While another screen is in front, the message waits.
 */
export function useLeaveAfterFailure(failure: StartFailure | undefined, started: StartedRental) {
  const isFocused = useIsFocused();
  const [openedAt] = useState(Date.now);

  /** Stored at once: the return stays free of charge even if the rider closes the app before it. */
  const storeFreeReturn = useEffectEvent(() => {
    const unusable = failure && findUnusableRental(failure, started);
    if (unusable) void rentalReports.add(unusable.rental_id, unlockFailedReport);
  });
  useEffect(() => storeFreeReturn(), [failure]);

  const showFailure = useEffectEvent((shown: StartFailure) => {
    if (shown.errorType === 'BLUETOOTH_PERMISSION_DENIED') offerBluetoothSettings();
    const unusable = findUnusableRental(shown, started);
    return unusable
      ? showFreeReturn(unusable, shown.message, openedAt)
      : showReason(shown, started.rentalGid);
  });

  useEffect(() => {
    if (!failure || !isFocused) return;
    const openNextScreen = showFailure(failure);
    let hasLeft = false;
    const timer = setTimeout(() => {
      hasLeft = true;
      openNextScreen();
    }, READING_MS);
    return () => {
      clearTimeout(timer);
      // Another screen is in front, or the failure is over: the lock is being tried again, or is open.
      if (!hasLeft) hideToast();
    };
  }, [failure, isFocused]);
}

const lockFailures: RedirectEvent['error_type'][] = [
  'BLUETOOTH_MAX_ATTEMPTS',
  'BLUETOOTH_TIMEOUT',
  'BLUETOOTH_UNLOCK_ERROR',
];

/** The rental to return free of charge. Undefined if none runs, or if the rider can still unlock it. */
function findUnusableRental(
  { errorType }: StartFailure,
  { rentalGid, bleHandler }: StartedRental,
): UnusableRental | undefined {
  const error_type = lockFailures.find(type => type === errorType);
  if (!rentalGid || !error_type || !bleHandler) return undefined;
  if (!lockTraits[bleHandler].endsRentalIfUnopened) return undefined;
  return { rental_id: rentalGid, error_type, ble_handler: bleHandler };
}

/** Tells the rider that the rental ends. Returns a function that opens its return. */
function showFreeReturn(unusable: UnusableRental, error_message: string, openedAt: number) {
  const timestamp = new Date().toISOString();
  void Analytics.track('Start Rental BLE Failure Redirect', {
    ...unusable,
    error_message,
    timestamp,
  });
  showToast({
    ...toast,
    title: translate('bleUnlockFailed.title'),
    message: translate('bleUnlockFailed.message'),
  });
  // A phone that has slept may have missed that the lock opened. Without this flag the return asks it.
  const bleUnlockFailed = isRecent(openedAt);
  return () =>
    endRentalRoute.open({ id: unusable.rental_id, ...unlockFailedReport, bleUnlockFailed });
}

/** Tells the rider why the start failed. Returns a function that opens the home screen or the scan tab. */
function showReason({ message, mayHaveStarted }: StartFailure, rentalGid: string | undefined) {
  showToast({ ...toast, title: translate(mayHaveStarted ? 'error' : 'failedToStart'), message });
  if (mayHaveStarted) return () => goHome();
  if (!rentalGid) return () => goHome('/scan');
  return () => {
    // The home screen shows the running rental, where the rider can try its lock again.
    goHome();
    // This toast replaces the one with the reason, so it repeats it for a rider who was in another app.
    showToast({ ...toast, title: translate('youhaveanactiverental'), message });
  };
}

function offerBluetoothSettings() {
  showAlert(
    'Bluetooth Permission Required',
    'Bluetooth is needed to unlock this hardware. Please enable Bluetooth permissions for this app in Settings.',
    [
      { text: translate('components.button.cancel'), style: 'cancel' },
      { text: translate('openSettings'), onPress: () => void openSystemSettings() },
    ],
  );
}
