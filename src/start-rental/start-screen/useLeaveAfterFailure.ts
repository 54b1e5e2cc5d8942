import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import type { BleHandler } from '@/catalogue/lock.types';
import { lockTraits } from '@/catalogue/locks';
import { translate } from '@/localisation';
import { endRentalRoute } from '@/rental/routes';
import { Analytics, type Events } from '@/services/analytics';
import { unlockFailedReport, rentalReports } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { withBluetoothHint } from '@/shell/permissions/withBluetoothHint';
import { showAlert } from '@/shell/platform/alert';
import { openSystemSettings } from '@/shell/platform/systemSettings';
import { hideToast, showToast } from '@/shell/toast';

import { purchaseNotice } from '../runner/showStartResult';
import type { StartFailure } from '../runner/startRun.types';

const READING_MS = 3_000;
const toast = { type: 'error', position: 'top', topOffset: 75, visibilityTime: 5_000 } as const;

type RedirectEvent = Events['Start Rental BLE Failure Redirect'];
type UnusableRental = Pick<RedirectEvent, 'error_type' | 'ble_handler'> & { rental_id: string };
type StartedRental = { rentalGid?: string; bleHandler?: BleHandler; has_joined?: boolean };

/**
 * Tells the rider why the start failed. A few seconds later, opens a free return if the rental is unusable,
 * the scan tab if none runs, otherwise the home screen. If the lock opens meanwhile, the start goes on.
 * While another screen is in front, the message waits.
 */
export function useLeaveAfterFailure(failure: StartFailure | undefined, started: StartedRental) {
  const isFocused = useIsFocused();
  const unusableRental = failure && findUnusableRental(failure, started);

  /** Stored at once, so that the return stays free even if the rider closes the app first. */
  const storeFreeReturn = useEffectEvent(() => {
    if (unusableRental) void rentalReports.add(unusableRental.rental_id, unlockFailedReport);
  });
  useEffect(() => storeFreeReturn(), [failure]);

  const tellRider = useEffectEvent(({ errorType, message, mayHaveStarted }: StartFailure) => {
    if (errorType === 'BLUETOOTH_PERMISSION_DENIED') offerBluetoothSettings();
    if (!unusableRental) {
      const title = translate(mayHaveStarted ? 'error' : 'failedToStart');
      showToast({ ...toast, title, message });
      return;
    }
    trackFreeReturn(unusableRental, message);
    showToast({
      ...toast,
      title: translate('bleUnlockFailed.title'),
      message: translate('bleUnlockFailed.message') + purchaseNotice(started),
    });
  });

  const openNextScreen = useEffectEvent(
    ({ message, mayHaveStarted, mayHaveOpened }: StartFailure) => {
      if (unusableRental) {
        // The return checks a lock that may have opened.
        const bleUnlockFailed = !mayHaveOpened;
        const id = unusableRental.rental_id;
        endRentalRoute.open({ id, ...unlockFailedReport, bleUnlockFailed });
      } else if (mayHaveStarted) {
        goHome();
      } else if (!started.rentalGid) {
        goHome('/scan');
      } else {
        // The home screen shows the running rental, where the rider can try its lock again.
        goHome();
        // This toast replaces the one with the reason, so it repeats the reason for riders who missed it.
        showToast({ ...toast, title: translate('youhaveanactiverental'), message });
      }
    },
  );

  useEffect(() => {
    if (!failure || !isFocused) return;
    tellRider(failure);
    let hasLeft = false;
    const timer = setTimeout(() => {
      hasLeft = true;
      openNextScreen(failure);
    }, READING_MS);
    return () => {
      clearTimeout(timer);
      // The toast is outdated: another screen is in front, or the lock is being tried again or is open.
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
  { errorType, mayHaveOpened }: StartFailure,
  { rentalGid, bleHandler }: StartedRental,
): UnusableRental | undefined {
  const error_type = lockFailures.find(type => type === errorType);
  if (!rentalGid || !error_type || !bleHandler) return undefined;
  if (!lockTraits[bleHandler].endsRentalIfUnopened) return undefined;
  // A locker that may have opened may hold the rider's things, so its rental goes on.
  if (mayHaveOpened && bleHandler === 'velkaro') return undefined;
  return { rental_id: rentalGid, error_type, ble_handler: bleHandler };
}

function trackFreeReturn(rental: UnusableRental, error_message: string) {
  const timestamp = new Date().toISOString();
  const event = 'Start Rental BLE Failure Redirect';
  void Analytics.track(event, { ...rental, error_message, timestamp });
}

function offerBluetoothSettings() {
  showAlert(
    'Bluetooth Permission Required',
    withBluetoothHint(
      'Bluetooth is needed to unlock this hardware. Please enable Bluetooth permissions for this app in Settings.',
    ),
    [
      { text: translate('components.button.cancel'), style: 'cancel' },
      { text: translate('openSettings'), onPress: () => void openSystemSettings() },
    ],
  );
}
