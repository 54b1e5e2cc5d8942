import { Analytics, failureDetails, failureText } from '@/services/analytics';
import {
  commandLockMachine,
  fetchLockKeys,
  keyLockCall,
  runLockMachine,
  severalAttempts,
  type LockOutcome,
  type LockPlan,
} from '@/services/locks';
import type { BluetoothKeys } from '@/services/records';

import type { LockCallbacks, StartRun } from './startRun.types';

type FailedAttempt = Extract<LockOutcome, { type: 'failed' }>;

/** Opens a lock that needs keys from the server. Returns a function that stops trying. */
export function openLockWithKeys(
  run: StartRun,
  { onOpen, onFailure, onNoBluetooth }: LockCallbacks,
) {
  const { callbacks } = run;
  const { vendorId, eKey, passKey, eKeyOptional } = run.params;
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
    // Once the server has sent keys, they serve all further attempts.
    fetchKeys: async () => (fetchedKeys ??= await fetchKeys(run)),
    onOutcome(outcome) {
      if (outcome.type === 'done') onOpen();
      else if (outcome.type === 'retrying') callbacks.onAttempt(outcome);
      else if (outcome.why === 'noBluetooth') onNoBluetooth();
      else if (outcome.why === 'noKeys') handleMissingKeys(outcome.error);
      else handleFailedAttempt(outcome);
    },
  });

  function handleMissingKeys(error: unknown) {
    // Otherwise the next attempt would ask the server again.
    machine.stop();
    trackMissingKeys(run, error);
    onFailure({
      // Without an error, the server has answered that there are no keys: this unit cannot be opened, so
      // the rental ends. If the request failed, the rental goes on.
      errorType: error ? 'BLUETOOTH_KEY_FETCH_ERROR' : 'BLUETOOTH_UNLOCK_ERROR',
      message: 'Failed to fetch Bluetooth unlock keys',
    });
  }

  function handleFailedAttempt(attempt: FailedAttempt) {
    callbacks.onAttempt(attempt);
    trackFailedAttempt(attempt);
    if (!attempt.isLast) return;
    onFailure({
      errorType: 'BLUETOOTH_MAX_ATTEMPTS',
      message: 'Failed to unlock after maximum attempts',
    });
  }

  return machine.stop;
}

async function fetchKeys(run: StartRun) {
  const { hardware_id, hardware_product_name: hardwareType, vendorId, eKey, passKey } = run.params;
  void Analytics.track('BLE Missing Parameters', {
    missing_vendorId: !vendorId,
    missing_eKey: !eKey,
    missing_passKey: !passKey,
    timestamp: new Date().toISOString(),
  });
  const lock = { hardwareId: hardware_id, vendorId, hardwareType };
  const keys = await fetchLockKeys(run.services.client, lock);
  void Analytics.track('Bluetooth Unlock Keys Fetched', keyFetchFacts(run));
  return keys;
}

function trackMissingKeys(run: StartRun, error: unknown) {
  const { hardware_id, hardware_product_name, vendorId, eKey, passKey } = run.params;
  void Analytics.track('Failed to Fetch Bluetooth Unlock Keys', {
    ...keyFetchFacts(run),
    error: failureText(error),
  });
  void Analytics.track('Bluetooth Unlock Missing Params', {
    hardware_id,
    hardware_type: hardware_product_name,
    vendor_id: vendorId,
    missing_params: JSON.stringify({ vendorId: !vendorId, eKey: !eKey, passKey: !passKey }),
  });
}

const keyFetchFacts = ({ params, rental }: StartRun) => ({
  hardware_id: params.hardware_id,
  hardware_type: params.hardware_product_name,
  vendor_id: params.vendorId,
  rental_id: rental?.old_id,
  rental_gid: rental?.id,
});

function trackFailedAttempt({ attempt, why, error }: FailedAttempt) {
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
