import type { BleHandler } from '@/catalogue/lock.types';
import { lockTraits } from '@/catalogue/locks';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { Analytics } from '@/services/analytics';
import { onceBluetoothIsReady, severalAttempts, watchOtherLockInUse } from '@/services/locks';
import { rentalReports } from '@/services/rental-reports';

import { openLockByAddress } from './openLockByAddress';
import { openLockWithKeys } from './openLockWithKeys';
import type { LockCallbacks, StartRun } from './startRun.types';

/** A lock fails at most this much after its time limit, unless the phone slept or asked for Bluetooth. */
const LONGEST_DELAY_MS = 3_000;

/**
 * Opens the lock of a unit that was just rented. Pauses while the rider uses another unit's lock, then starts
 * over. Returns a function that stops trying.
 */
export function openBluetoothLock(run: StartRun, onOpen: () => void) {
  const { rental, params } = run;
  const { bleHandler, hardware_id, hardware_product_name } = params;
  const { unlockingProcess } = getStartRentalConfig(hardware_product_name);
  const lock = bleHandler ?? unlockingProcess.bleHandler ?? 'axa';
  const limitMs = lock === 'axa' ? severalAttempts.totalMs : lockTraits[lock].timeoutMs;
  let hasOpenedOrFailed = false;
  let isOtherLockInUse = false;
  let askedAt = 0;
  let stopLock = () => {};
  let stopWaitingForBluetooth = () => {};

  // Stored before the first attempt, as the rider may close the app during it, and removed once the lock
  // opens. The return allows for both: a lock that stayed closed, and one that opened unnoticed.
  if (rental && lockTraits[lock].endsRentalIfUnopened) {
    void rentalReports.add(rental.id, { bleUnlockFailed: true });
  }

  function startOver() {
    stopLock();
    if (hasOpenedOrFailed || isOtherLockInUse) return;
    askedAt = Date.now();
    stopLock =
      lock === 'axa' ? openLockWithKeys(run, callbacks) : openLockByAddress(lock, run, callbacks);
  }

  const callbacks: LockCallbacks = {
    onOpen: () => {
      hasOpenedOrFailed = true;
      onOpen();
    },
    onFailure: failure => {
      hasOpenedOrFailed = true;
      const mayHaveOpened = Date.now() - askedAt > limitMs + LONGEST_DELAY_MS;
      run.callbacks.onFailure({ ...failure, mayHaveOpened });
    },
    onNoBluetooth: () => {
      trackBluetoothDenied(run, lock);
      stopWaitingForBluetooth = onceBluetoothIsReady(() => {
        trackBluetoothGranted(run);
        run.callbacks.onFailureOver();
        hasOpenedOrFailed = false;
        startOver();
      });
      callbacks.onFailure({
        errorType: 'BLUETOOTH_PERMISSION_DENIED',
        message: 'Bluetooth permission is required to unlock this hardware.',
      });
    },
  };

  // Calls back at once, which makes the first attempt.
  const stopWatching = watchOtherLockInUse(hardware_id, isInUse => {
    isOtherLockInUse = isInUse;
    startOver();
  });
  return () => {
    stopWatching();
    stopLock();
    stopWaitingForBluetooth();
  };
}

function trackBluetoothDenied(run: StartRun, handler: BleHandler) {
  void Analytics.track('BLE Permission Denied On Unlock', { ...permissionFacts(run), handler });
}

function trackBluetoothGranted(run: StartRun) {
  void Analytics.track('BLE Permission Granted After Settings Return', permissionFacts(run));
}

const permissionFacts = ({ params, rental }: StartRun) => ({
  rental_id: rental?.old_id,
  hardware_id: params.hardware_id,
  timestamp: new Date().toISOString(),
});
