import type { BleHandler } from '@/catalogue/lock.types';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { Analytics } from '@/services/analytics';
import { onceBluetoothIsReady, watchOtherLockInUse } from '@/services/locks';

import { openLockByAddress } from './openLockByAddress';
import { openLockWithKeys } from './openLockWithKeys';
import type { LockCallbacks, StartRun } from './startRun.types';

/**
 * Opens the lock of a unit that was just rented. Pauses while the rider uses another unit's lock, then starts
 * over. Returns a function that stops trying.
 */
export function openBluetoothLock(run: StartRun, onOpen: () => void) {
  const { bleHandler, hardware_id, hardware_product_name } = run.params;
  const { unlockingProcess } = getStartRentalConfig(hardware_product_name);
  const lock = bleHandler ?? unlockingProcess.bleHandler ?? 'axa';
  let hasOpenedOrFailed = false;
  let isOtherLockInUse = false;
  let stopLock = () => {};
  let stopWaitingForBluetooth = () => {};

  function startOver() {
    stopLock();
    if (hasOpenedOrFailed || isOtherLockInUse) return;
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
      run.callbacks.onFailure(failure);
    },
    onBluetoothDenied: () => {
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
