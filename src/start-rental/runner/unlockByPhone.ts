import type { AddressedLock, BleHandler } from '@/catalogue/lock.types';
import { locks, openingOf } from '@/catalogue/locks';
import type { StartRentalParams } from '@/rental/routes';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import {
  commandLockMachine,
  fetchLockKeys,
  keyLockCall,
  onceBluetoothIsReady,
  runLockMachine,
  severalAttempts,
  watchOtherLockInUse,
  type LockOutcome,
  type LockPlan,
  type LockRider,
} from '@/services/locks';
import type { getProcedureClient } from '@/services/procedures';
import type { BluetoothKeys, Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';

export type StartFailure = {
  message: string;
  /** The server's own, or one of the lock's. */
  errorType?: string;
  /** Nobody has answered: the rental may have begun all the same. */
  mayRun?: boolean;
};

type Unlock = {
  params: StartRentalParams;
  handler: BleHandler;
  rental: Rental | undefined;
  rider: LockRider;
  client: ReturnType<typeof getProcedureClient>;
  /** Also when the lock opens later than the rider was told. */
  onOpen: () => void;
  /** How it goes with a lock that is tried several times. */
  onAttempt: (outcome: LockOutcome) => void;
  /** Nothing: the lock is being tried again. */
  onFailure: (failure: StartFailure | undefined) => void;
};

/**
 * Opens the lock of a unit that was just rented. While the rider works with another lock it waits, and
 * then tries afresh. Returns how to stop.
 */
export function unlockByPhone(given: Unlock) {
  const { handler, rental } = given;
  const { hardware_id } = given.params;
  let isTrying = true;
  let isOtherInUse = false;
  let stopWork = () => {};
  let stopWaiting = () => {};

  function onFailure(failure: StartFailure | undefined) {
    isTrying = !failure;
    given.onFailure(failure);
  }
  function onOpen() {
    isTrying = false;
    given.onOpen();
  }

  function carryOn() {
    stopWork();
    if (!isTrying || isOtherInUse) return;
    const unlock = { ...given, onOpen, onFailure };
    stopWork =
      handler === 'axa' ? openByKeys(unlock, refuse) : openByAddress(handler, unlock, refuse);
  }

  function refuse() {
    const rental_id = rental?.old_id;
    const facts = () => ({ rental_id, hardware_id, timestamp: new Date().toISOString() });
    void Analytics.track('BLE Permission Denied On Unlock', { ...facts(), handler });
    stopWaiting = onceBluetoothIsReady(() => {
      void Analytics.track('BLE Permission Granted After Settings Return', facts());
      onFailure(undefined);
      carryOn();
    });
    onFailure({
      errorType: 'BLUETOOTH_PERMISSION_DENIED',
      message: 'Bluetooth permission is required to unlock this hardware.',
    });
  }

  const stopWatching = watchOtherLockInUse(hardware_id, isInUse => {
    isOtherInUse = isInUse;
    carryOn();
  });
  return () => {
    stopWatching();
    stopWork();
    stopWaiting();
  };
}

function openByAddress(
  handler: AddressedLock,
  { params, rental, rider, onOpen, onFailure }: Unlock,
  onBluetoothRefused: () => void,
) {
  const { patienceMs, start } = locks[handler];
  const mac = params.macAddress;
  const facts = () => ({ rental_id: rental?.old_id, timestamp: new Date().toISOString() });

  if (!mac) {
    void Analytics.track('BLE Missing Parameters', { ...facts(), missing: 'macAddress', handler });
    onFailure({ errorType: 'BLUETOOTH_MISSING_MAC', message: 'Missing MAC address for lock' });
    return () => {};
  }

  const plan: LockPlan = {
    ...openingOf(handler, mac, rider),
    attemptMs: patienceMs,
    whenDone: 'disconnectLater',
  };
  return runLockMachine(commandLockMachine(plan), {
    onOutcome(outcome) {
      if (outcome.type === 'done') return onOpen();
      if (outcome.type !== 'failed') return;

      if (outcome.why === 'noBluetooth') return onBluetoothRefused();
      if (outcome.why === 'refused') {
        void Analytics.track(start.refusedEvent, { ...facts(), ...failureDetails(outcome.error) });
        if (start.refusedForLackOfKeys) {
          void Analytics.track('Bluetooth Keys Fetch Error', {
            hardware_id: params.hardware_id,
            hardware_type: params.hardware_product_name,
            vendor_id: params.vendorId,
            error: failureText(outcome.error),
          });
        }
        return onFailure({ errorType: 'BLUETOOTH_UNLOCK_ERROR', message: start.refused });
      }
      // The platform's name for it, whatever the lock.
      const event = outcome.why === 'notFound' ? 'Omni BLE Native Timeout' : start.silentEvent;
      if (event) void Analytics.track(event, { ...facts(), mac_address: mac });
      onFailure({ errorType: 'BLUETOOTH_TIMEOUT', message: start.silent });
    },
  }).stop;
}

function openByKeys(
  { params, rental, client, onOpen, onAttempt, onFailure }: Unlock,
  onBluetoothRefused: () => void,
) {
  const { hardware_id, hardware_product_name: hardwareType, vendorId, eKey, passKey } = params;
  const hasKeys = vendorId && eKey && passKey;
  const plan: LockPlan = {
    ...severalAttempts,
    call: keys => keyLockCall('unlock', vendorId, keys),
    keys: hasKeys ? { eKey, passKey, eKeyOptional: params.eKeyOptional } : 'fresh',
    until: ['unlocked'],
    whenDone: 'disconnectLater',
  };

  const facts = {
    hardware_id,
    hardware_type: hardwareType,
    vendor_id: vendorId,
    rental_id: rental?.old_id,
    rental_gid: rental?.id,
  };
  let fetched: BluetoothKeys | null = null;
  /** Once: they serve all attempts. */
  async function fetchKeys() {
    if (fetched) return fetched;
    void Analytics.track('BLE Missing Parameters', {
      missing_vendorId: !vendorId,
      missing_eKey: !eKey,
      missing_passKey: !passKey,
      timestamp: new Date().toISOString(),
    });
    fetched = await fetchLockKeys(client, { hardwareId: hardware_id, vendorId, hardwareType });
    void Analytics.track('Bluetooth Unlock Keys Fetched', facts);
    return fetched;
  }

  const work = runLockMachine(commandLockMachine(plan), {
    fetchKeys,
    onOutcome(outcome) {
      if (outcome.type === 'done') return onOpen();
      if (outcome.type === 'failed' && outcome.why === 'noBluetooth') return onBluetoothRefused();
      if (outcome.type === 'failed' && outcome.why === 'noKeys') {
        work.stop();
        const error = failureText(outcome.error);
        void Analytics.track('Failed to Fetch Bluetooth Unlock Keys', { ...facts, error });
        void Analytics.track('Bluetooth Unlock Missing Params', {
          hardware_id,
          hardware_type: hardwareType,
          vendor_id: vendorId,
          missing_params: JSON.stringify({ vendorId: !vendorId, eKey: !eKey, passKey: !passKey }),
        });
        return onFailure({
          // Where the server has no keys, the rider could never open the unit: the rental ends.
          errorType: outcome.error ? 'BLUETOOTH_KEY_FETCH_ERROR' : 'BLUETOOTH_UNLOCK_ERROR',
          message: 'Failed to fetch Bluetooth unlock keys',
        });
      }

      onAttempt(outcome);
      if (outcome.type !== 'failed') return;
      // Riders may close the app or go to the next bike before the last attempt. Their return then asks
      // the lock, which may have opened unheard.
      if (rental) void rentalReports.add(rental.id, { bleUnlockFailed: true });
      const { attempt, why, error, isLast } = outcome;
      if (why === 'refused') {
        void Analytics.track('Unlock Retry Attempt Failed', { attempt, ...failureDetails(error) });
      }
      if (why === 'outOfTime') {
        void Analytics.track(
          'Unlock Retry Timeout',
          failureDetails('Operation total timeout exceeded'),
        );
      }
      if (isLast) {
        onFailure({
          errorType: 'BLUETOOTH_MAX_ATTEMPTS',
          message: 'Failed to unlock after maximum attempts',
        });
      }
    },
  });
  return work.stop;
}
