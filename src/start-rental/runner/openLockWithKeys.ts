import { Analytics, failureDetails, failureText } from '@/services/analytics';
import {
  commandLockMachine,
  fetchLockKeys,
  keyLockCall,
  runLockMachine,
  severalAttempts,
  type LockFailure,
  type LockPlan,
} from '@/services/locks';
import type { BluetoothKeys } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';

import type { LockOpenerOptions } from './startRun.types';

/** Opens a lock that needs keys from the server. Returns a function that stops it. */
export function openLockWithKeys(options: LockOpenerOptions) {
  const { params, rental, onOpen, onAttempt, onFailure, onBluetoothDenied } = options;
  const { vendorId, eKey, passKey, eKeyOptional } = params;
  const hasKeys = vendorId && eKey && passKey;

  let fetchedKeys: BluetoothKeys | null = null;
  const plan: LockPlan = {
    ...severalAttempts,
    call: keys => keyLockCall('unlock', vendorId, keys),
    keys: hasKeys ? { eKey, passKey, eKeyOptional } : 'fresh',
    until: ['unlocked'],
    whenDone: 'disconnectLater',
  };
  const machine = runLockMachine(commandLockMachine(plan), {
    // Asks the server only once: the keys serve all attempts.
    fetchKeys: async () => (fetchedKeys ??= await fetchKeys(options)),
    onOutcome(outcome) {
      if (outcome.type === 'done') return onOpen();
      if (outcome.type === 'retrying') return onAttempt(outcome);
      if (outcome.why === 'noBluetooth') return onBluetoothDenied();
      if (outcome.why === 'noKeys') {
        machine.stop();
        trackMissingKeys(options, outcome.error);
        return onFailure({
          // Without an error the server has no keys for this lock, so the rider could never use the unit:
          // an unlock error ends the rental, a fetch error does not.
          errorType: outcome.error ? 'BLUETOOTH_KEY_FETCH_ERROR' : 'BLUETOOTH_UNLOCK_ERROR',
          message: 'Failed to fetch Bluetooth unlock keys',
        });
      }

      onAttempt(outcome);
      // Reported from the first failed attempt on: the rider may leave or close the app before the last.
      // The report makes the return ask the lock, which may have opened unnoticed.
      if (rental) void rentalReports.add(rental.id, { bleUnlockFailed: true });
      trackFailedAttempt(outcome);
      if (outcome.isLast) {
        onFailure({
          errorType: 'BLUETOOTH_MAX_ATTEMPTS',
          message: 'Failed to unlock after maximum attempts',
        });
      }
    },
  });
  return machine.stop;
}

async function fetchKeys(options: LockOpenerOptions) {
  const { client, params } = options;
  const { hardware_id, hardware_product_name: hardwareType, vendorId, eKey, passKey } = params;
  void Analytics.track('BLE Missing Parameters', {
    missing_vendorId: !vendorId,
    missing_eKey: !eKey,
    missing_passKey: !passKey,
    timestamp: new Date().toISOString(),
  });
  const keys = await fetchLockKeys(client, { hardwareId: hardware_id, vendorId, hardwareType });
  void Analytics.track('Bluetooth Unlock Keys Fetched', keyFetchFacts(options));
  return keys;
}

function trackMissingKeys(options: LockOpenerOptions, error: unknown) {
  const { hardware_id, hardware_product_name, vendorId, eKey, passKey } = options.params;
  void Analytics.track('Failed to Fetch Bluetooth Unlock Keys', {
    ...keyFetchFacts(options),
    error: failureText(error),
  });
  void Analytics.track('Bluetooth Unlock Missing Params', {
    hardware_id,
    hardware_type: hardware_product_name,
    vendor_id: vendorId,
    missing_params: JSON.stringify({ vendorId: !vendorId, eKey: !eKey, passKey: !passKey }),
  });
}

const keyFetchFacts = ({ params, rental }: LockOpenerOptions) => ({
  hardware_id: params.hardware_id,
  hardware_type: params.hardware_product_name,
  vendor_id: params.vendorId,
  rental_id: rental?.old_id,
  rental_gid: rental?.id,
});

function trackFailedAttempt({ attempt, why, error }: LockFailure & { attempt: number }) {
  if (why === 'refused') {
    void Analytics.track('Unlock Retry Attempt Failed', { attempt, ...failureDetails(error) });
  }
  if (why === 'outOfTime') {
    void Analytics.track(
      'Unlock Retry Timeout',
      failureDetails('Operation total timeout exceeded'),
    );
  }
}
