import { Analytics } from '@/services/analytics';
import { onceBluetoothIsReady, watchOtherLockInUse } from '@/services/locks';

import { openLockByAddress } from './openLockByAddress';
import { openLockWithKeys } from './openLockWithKeys';
import type { OpenLockOptions, StartFailure } from './startRun.types';

/**
 * Opens the lock of a unit that was just rented. Pauses while the rider works with another unit's lock,
 * and then starts over. Returns a function that stops it.
 */
export function openBluetoothLock(options: OpenLockOptions) {
  const { handler } = options;
  let isTrying = true;
  let isOtherLockInUse = false;
  let stopLock = () => {};
  let stopWaitingForBluetooth = () => {};

  function onFailure(failure: StartFailure | undefined) {
    isTrying = !failure;
    options.onFailure(failure);
  }
  function onOpen() {
    isTrying = false;
    options.onOpen();
  }

  function tryToOpen() {
    stopLock();
    if (!isTrying || isOtherLockInUse) return;
    const attempt = { ...options, onOpen, onFailure, onBluetoothDenied };
    stopLock = handler === 'axa' ? openLockWithKeys(attempt) : openLockByAddress(handler, attempt);
  }

  function onBluetoothDenied() {
    trackBluetoothDenied(options);
    stopWaitingForBluetooth = onceBluetoothIsReady(() => {
      trackBluetoothGranted(options);
      onFailure(undefined);
      tryToOpen();
    });
    onFailure({
      errorType: 'BLUETOOTH_PERMISSION_DENIED',
      message: 'Bluetooth permission is required to unlock this hardware.',
    });
  }

  // Calls back at once, which makes the first attempt.
  const stopWatching = watchOtherLockInUse(options.params.hardware_id, isInUse => {
    isOtherLockInUse = isInUse;
    tryToOpen();
  });
  return () => {
    stopWatching();
    stopLock();
    stopWaitingForBluetooth();
  };
}

function trackBluetoothDenied(options: OpenLockOptions) {
  const { handler } = options;
  void Analytics.track('BLE Permission Denied On Unlock', { ...permissionFacts(options), handler });
}

function trackBluetoothGranted(options: OpenLockOptions) {
  void Analytics.track('BLE Permission Granted After Settings Return', permissionFacts(options));
}

const permissionFacts = ({ params, rental }: OpenLockOptions) => ({
  rental_id: rental?.old_id,
  hardware_id: params.hardware_id,
  timestamp: new Date().toISOString(),
});
