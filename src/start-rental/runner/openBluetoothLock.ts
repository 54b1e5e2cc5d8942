import type { BleHandler, MacAddressLock } from '@/catalogue/lock.types';
import { lockTraits, unlockPlan } from '@/catalogue/locks';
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
  /** From the server, or one of the `BLUETOOTH_…` types of this file. */
  errorType?: string;
  /** The server has not answered, so the rental may run all the same. */
  mayHaveStarted?: boolean;
};

type OpenOptions = {
  params: StartRentalParams;
  handler: BleHandler;
  rental: Rental | undefined;
  rider: LockRider;
  client: ReturnType<typeof getProcedureClient>;
  /** May follow `onFailure`: some locks open late. */
  onOpen: () => void;
  /** For locks that are tried several times: an attempt has failed, or the next one begins. */
  onAttempt: (outcome: LockOutcome) => void;
  /** Undefined when the lock is tried again after a failure. */
  onFailure: (failure: StartFailure | undefined) => void;
};

/**
 * Opens the lock of a unit that was just rented. Pauses while the rider works with another unit's lock,
 * and then starts over. Returns a function that stops it.
 */
export function openBluetoothLock(options: OpenOptions) {
  const { handler, rental } = options;
  const { hardware_id } = options.params;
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
    const attempt = { ...options, onOpen, onFailure };
    stopLock =
      handler === 'axa'
        ? openWithKeys(attempt, handleBluetoothDenied)
        : openByAddress(handler, attempt, handleBluetoothDenied);
  }

  function handleBluetoothDenied() {
    const rental_id = rental?.old_id;
    const eventFacts = () => ({ rental_id, hardware_id, timestamp: new Date().toISOString() });
    void Analytics.track('BLE Permission Denied On Unlock', { ...eventFacts(), handler });
    stopWaitingForBluetooth = onceBluetoothIsReady(() => {
      void Analytics.track('BLE Permission Granted After Settings Return', eventFacts());
      onFailure(undefined);
      tryToOpen();
    });
    onFailure({
      errorType: 'BLUETOOTH_PERMISSION_DENIED',
      message: 'Bluetooth permission is required to unlock this hardware.',
    });
  }

  // Calls back at once, which makes the first attempt.
  const stopWatching = watchOtherLockInUse(hardware_id, isInHand => {
    isOtherLockInUse = isInHand;
    tryToOpen();
  });
  return () => {
    stopWatching();
    stopLock();
    stopWaitingForBluetooth();
  };
}

function openByAddress(
  handler: MacAddressLock,
  { params, rental, rider, onOpen, onFailure }: OpenOptions,
  onBluetoothDenied: () => void,
) {
  const { timeoutMs, start } = lockTraits[handler];
  const mac = params.macAddress;
  const eventFacts = () => ({ rental_id: rental?.old_id, timestamp: new Date().toISOString() });

  if (!mac) {
    void Analytics.track('BLE Missing Parameters', {
      ...eventFacts(),
      missing: 'macAddress',
      handler,
    });
    onFailure({ errorType: 'BLUETOOTH_MISSING_MAC', message: 'Missing MAC address for lock' });
    return () => {};
  }

  const plan: LockPlan = {
    ...unlockPlan(handler, mac, rider),
    attemptMs: timeoutMs,
    whenDone: 'disconnectLater',
  };
  return runLockMachine(commandLockMachine(plan), {
    onOutcome(outcome) {
      if (outcome.type === 'done') return onOpen();
      if (outcome.type !== 'failed') return;

      if (outcome.why === 'noBluetooth') return onBluetoothDenied();
      if (outcome.why === 'refused') {
        void Analytics.track(start.refusedEvent, {
          ...eventFacts(),
          ...failureDetails(outcome.error),
        });
        if (start.refusedForLackOfKeys) {
          void Analytics.track('Bluetooth Keys Fetch Error', {
            hardware_id: params.hardware_id,
            hardware_type: params.hardware_product_name,
            vendor_id: params.vendorId,
            error: failureText(outcome.error),
          });
        }
        return onFailure({ errorType: 'BLUETOOTH_UNLOCK_ERROR', message: start.refusedMessage });
      }
      // Despite its name, the event is for every kind of lock that the phone does not find.
      const event = outcome.why === 'notFound' ? 'Omni BLE Native Timeout' : start.silentEvent;
      if (event) void Analytics.track(event, { ...eventFacts(), mac_address: mac });
      onFailure({ errorType: 'BLUETOOTH_TIMEOUT', message: start.silentMessage });
    },
  }).stop;
}

function openWithKeys(
  { params, rental, client, onOpen, onAttempt, onFailure }: OpenOptions,
  onBluetoothDenied: () => void,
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

  const eventFacts = {
    hardware_id,
    hardware_type: hardwareType,
    vendor_id: vendorId,
    rental_id: rental?.old_id,
    rental_gid: rental?.id,
  };
  let fetchedKeys: BluetoothKeys | null = null;
  /** Asks the server only once: the keys serve all attempts. */
  async function fetchKeys() {
    if (fetchedKeys) return fetchedKeys;
    void Analytics.track('BLE Missing Parameters', {
      missing_vendorId: !vendorId,
      missing_eKey: !eKey,
      missing_passKey: !passKey,
      timestamp: new Date().toISOString(),
    });
    fetchedKeys = await fetchLockKeys(client, { hardwareId: hardware_id, vendorId, hardwareType });
    void Analytics.track('Bluetooth Unlock Keys Fetched', eventFacts);
    return fetchedKeys;
  }

  function handleMissingKeys(error: unknown) {
    void Analytics.track('Failed to Fetch Bluetooth Unlock Keys', {
      ...eventFacts,
      error: failureText(error),
    });
    void Analytics.track('Bluetooth Unlock Missing Params', {
      hardware_id,
      hardware_type: hardwareType,
      vendor_id: vendorId,
      missing_params: JSON.stringify({ vendorId: !vendorId, eKey: !eKey, passKey: !passKey }),
    });
    onFailure({
      // Without an error the server has no keys for this lock. Only an unlock error ends the rental,
      // which the rider could never use.
      errorType: error ? 'BLUETOOTH_KEY_FETCH_ERROR' : 'BLUETOOTH_UNLOCK_ERROR',
      message: 'Failed to fetch Bluetooth unlock keys',
    });
  }

  const machine = runLockMachine(commandLockMachine(plan), {
    fetchKeys,
    onOutcome(outcome) {
      if (outcome.type === 'done') return onOpen();
      if (outcome.type === 'failed' && outcome.why === 'noBluetooth') return onBluetoothDenied();
      if (outcome.type === 'failed' && outcome.why === 'noKeys') {
        machine.stop();
        return handleMissingKeys(outcome.error);
      }

      onAttempt(outcome);
      if (outcome.type !== 'failed') return;
      // Reported from the first failed attempt on: the rider may leave or close the app before the last.
      // The report makes the return ask the lock, which may have opened unnoticed.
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
  return machine.stop;
}
