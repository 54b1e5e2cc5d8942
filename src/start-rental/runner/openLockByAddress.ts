import type { MacAddressLock } from '@/catalogue/lock.types';
import { lockTraits, unlockPlan } from '@/catalogue/locks';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import {
  commandLockMachine,
  runLockMachine,
  type LockFailure,
  type LockPlan,
} from '@/services/locks';

import type { LockOpenerOptions } from './startRun.types';

/** Opens a lock that the phone finds by its MAC address. Returns a function that stops it. */
export function openLockByAddress(handler: MacAddressLock, options: LockOpenerOptions) {
  const { params, rider, onOpen, onFailure, onBluetoothDenied } = options;
  const { timeoutMs, start } = lockTraits[handler];
  const mac = params.macAddress;
  if (!mac) {
    trackMissingAddress(handler, options);
    onFailure({ errorType: 'BLUETOOTH_MISSING_MAC', message: 'Missing MAC address for lock' });
    return () => {};
  }

  function handleLockFailure({ why, error }: LockFailure) {
    if (why === 'noBluetooth') return onBluetoothDenied();
    if (why === 'refused') {
      trackRefusedCommand(handler, options, error);
      return onFailure({ errorType: 'BLUETOOTH_UNLOCK_ERROR', message: start.refusedMessage });
    }
    trackSilentLock(handler, options, why);
    onFailure({ errorType: 'BLUETOOTH_TIMEOUT', message: start.silentMessage });
  }

  const plan: LockPlan = {
    ...unlockPlan(handler, mac, rider),
    attemptMs: timeoutMs,
    whenDone: 'disconnectLater',
  };
  return runLockMachine(commandLockMachine(plan), {
    onOutcome(outcome) {
      if (outcome.type === 'done') onOpen();
      if (outcome.type === 'failed') handleLockFailure(outcome);
    },
  }).stop;
}

function trackMissingAddress(handler: MacAddressLock, options: LockOpenerOptions) {
  void Analytics.track('BLE Missing Parameters', {
    ...rentalFacts(options),
    missing: 'macAddress',
    handler,
  });
}

function trackRefusedCommand(handler: MacAddressLock, options: LockOpenerOptions, error: unknown) {
  const { refusedEvent, tracksMissingKeys } = lockTraits[handler].start;
  void Analytics.track(refusedEvent, { ...rentalFacts(options), ...failureDetails(error) });
  if (!tracksMissingKeys) return;
  const { hardware_id, hardware_product_name, vendorId } = options.params;
  void Analytics.track('Bluetooth Keys Fetch Error', {
    hardware_id,
    hardware_type: hardware_product_name,
    vendor_id: vendorId,
    error: failureText(error),
  });
}

function trackSilentLock(
  handler: MacAddressLock,
  options: LockOpenerOptions,
  why: LockFailure['why'],
) {
  // Despite its name, the event is for every kind of lock that the phone does not find.
  const event =
    why === 'notFound' ? 'Omni BLE Native Timeout' : lockTraits[handler].start.silentEvent;
  const mac_address = options.params.macAddress ?? '';
  if (event) void Analytics.track(event, { ...rentalFacts(options), mac_address });
}

const rentalFacts = ({ rental }: LockOpenerOptions) => ({
  rental_id: rental?.old_id,
  timestamp: new Date().toISOString(),
});
