import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  fetchLockKeys,
  keyLockCall,
  useLock,
  type LockFailure,
  type LockOutcome,
  type LockPlan,
  type LockState,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { readableMessage } from '@/shell/toast';

import { showLockSuccess, showLockError, type LockAction } from './lockToasts';

type KeyedLock = { vendorId: string; hardwareType: string };

/** The number of attempts in the error message. Each sends the command twice, the last one once. */
const SHOWN_ATTEMPTS = 4;
const COMMAND_ATTEMPTS = 2 * SHOWN_ATTEMPTS - 1;
const ATTEMPT_MS = 30_000;

const doneStates: Record<LockAction, LockState[]> = {
  unlock: ['unlocked'],
  lock: ['locked', 'locked_with_plugin_locked', 'locking'],
};

const events = {
  unlock: {
    stepError: 'BLE Unlock Step Error',
    error: 'Hardware Unlock Error',
    failed: 'Hardware Unlock Failed',
    doneByBluetooth: 'Hardware Unlocked Bluetooth',
    done: 'Hardware Unlocked Successfully',
  },
  lock: {
    stepError: 'BLE Lock Step Error',
    error: 'Hardware Lock Error',
    failed: 'Hardware Lock Failed',
    doneByBluetooth: 'Hardware Locked Bluetooth',
    done: 'Hardware Locked Successfully',
  },
} as const;

/** Opens a lock that needs keys from the server. */
export const useHardwareUnlockAction = (rental: Rental, keyedLock: KeyedLock) =>
  useKeyAction(rental, keyedLock, 'unlock');

/** Closes a lock that needs keys from the server. It counts as closed once it reports "locking". */
export const useHardwareLockAction = (rental: Rental, keyedLock: KeyedLock) =>
  useKeyAction(rental, keyedLock, 'lock');

function useKeyAction(rental: Rental, { vendorId, hardwareType }: KeyedLock, action: LockAction) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const lock = useLock();
  const rental_id = rental.id;
  const hardware_id = rental.hardware?.id;
  const context = { hardware_id, rental_id, user_id: user.metadata.id };
  const eventNames = events[action];

  function startProcess() {
    if (action === 'lock') void Analytics.track('Lock Hardware Tapped', { rental_id });
    else void Analytics.track('Unlock Hardware Tapped', { rental_id, handler: 'bluetooth' });

    const plan: LockPlan = {
      call: keys => keyLockCall(action, vendorId, keys),
      keys: 'fresh',
      until: doneStates[action],
      attempts: COMMAND_ATTEMPTS,
      attemptMs: ATTEMPT_MS,
      whenSilent: 'stayConnected',
      whenDone: 'stayConnected',
    };
    lock.run(plan, {
      fetchKeys: () => fetchLockKeys(client, { hardwareId: hardware_id, vendorId, hardwareType }),
      onOutcome: handleOutcome,
    });
  }

  function handleOutcome(outcome: LockOutcome) {
    if (outcome.type === 'done') reportSuccess();
    if (outcome.type !== 'failed') return;

    const hasNoKeys = outcome.why === 'noKeys';
    if (hasNoKeys) {
      // Further attempts would fail too.
      lock.stop();
      // Despite its name, this event also covers closing a lock.
      const failure = { rental_id, ...failureDetails(outcome.error ?? 'No keys') };
      void Analytics.track('BLE Unlock Error - Active Rental', failure);
    }
    if (hasNoKeys || outcome.isLast) reportFailure(outcome);
  }

  function reportSuccess() {
    void Analytics.track(eventNames.doneByBluetooth, context);
    const details = { ...context, process_type: 'bluetooth', remote_success: false };
    void Analytics.track(eventNames.done, details);
    showLockSuccess(action);
  }

  function reportFailure(failure: LockFailure) {
    const { step, message } = describeFailure(failure, action);
    const details = { rental_id, step, ...failureDetails(message) };
    void Analytics.track(eventNames.error, { ...details, action, hardware_id });
    void Analytics.track(eventNames.failed, { ...context, step, error: message });
    void Analytics.track(eventNames.stepError, details);
    showLockError(action, message);
  }

  return { startProcess, isBusy: lock.isBusy };
}

function describeFailure({ why, error }: LockFailure, action: LockAction) {
  if (why === 'noBluetooth') {
    return { step: 'bluetooth_permission', message: 'Bluetooth permission denied' };
  }
  const defaultMessage =
    why === 'noKeys'
      ? `Bluetooth ${action} failed`
      : `Failed to ${action} via Bluetooth after ${SHOWN_ATTEMPTS} attempts`;
  return { step: 'bluetooth_process', message: readableMessage(error) ?? defaultMessage };
}
