import type { MacAddressLock } from '@/catalogue/lock.types';
import { lockTraits, unlockPlan } from '@/catalogue/locks';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import {
  commandLockMachine,
  runLockMachine,
  type LockFailure,
  type LockPlan,
} from '@/services/locks';

import type { LockCallbacks, StartRun } from './startRun.types';

/** Opens a lock that the phone finds by its MAC address. Returns a function that stops trying. */
export function openLockByAddress(
  lock: MacAddressLock,
  run: StartRun,
  { onOpen, onFailure, onNoBluetooth }: LockCallbacks,
) {
  const mac = run.params.macAddress;
  if (!mac) {
    trackMissingAddress(lock, run);
    onFailure({ errorType: 'BLUETOOTH_MISSING_MAC', message: 'Missing MAC address for lock' });
    return () => {};
  }
  const { timeoutMs, start: texts } = lockTraits[lock];

  function handleLockFailure({ why, error }: LockFailure) {
    if (why === 'noBluetooth') {
      onNoBluetooth();
    } else if (why === 'refused') {
      trackRefusedCommand(lock, run, error);
      onFailure({ errorType: 'BLUETOOTH_UNLOCK_ERROR', message: texts.refusedMessage });
    } else {
      trackSilentLock(lock, run, why);
      onFailure({ errorType: 'BLUETOOTH_TIMEOUT', message: texts.silentMessage });
    }
  }

  const plan: LockPlan = {
    ...unlockPlan(lock, mac, run.services.rider),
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

function trackMissingAddress(lock: MacAddressLock, run: StartRun) {
  void Analytics.track('BLE Missing Parameters', {
    ...rentalFacts(run),
    missing: 'macAddress',
    handler: lock,
  });
}

function trackRefusedCommand(lock: MacAddressLock, run: StartRun, error: unknown) {
  const { refusedEvent, tracksMissingKeys } = lockTraits[lock].start;
  void Analytics.track(refusedEvent, { ...rentalFacts(run), ...failureDetails(error) });
  if (!tracksMissingKeys) return;
  const { hardware_id, hardware_product_name, vendorId } = run.params;
  void Analytics.track('Bluetooth Keys Fetch Error', {
    hardware_id,
    hardware_type: hardware_product_name,
    vendor_id: vendorId,
    error: failureText(error),
  });
}

function trackSilentLock(lock: MacAddressLock, run: StartRun, why: LockFailure['why']) {
  // Despite its name, the event is for every kind of lock that the phone does not find.
  const event = why === 'notFound' ? 'Omni BLE Native Timeout' : lockTraits[lock].start.silentEvent;
  const mac_address = run.params.macAddress ?? '';
  if (event) void Analytics.track(event, { ...rentalFacts(run), mac_address });
}

const rentalFacts = ({ rental }: StartRun) => ({
  rental_id: rental?.old_id,
  timestamp: new Date().toISOString(),
});
