import type { CheckableLock, EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { MacAddressLock } from '@/catalogue/lock.types';
import { lockTraits, unlockPlan } from '@/catalogue/locks';
import { translate } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import {
  awaitLockMachine,
  closeRingLockMachine,
  commandLockMachine,
  type LockFailure,
  type LockRider,
  type LockState,
  runLockMachine,
  serverLockCall,
} from '@/services/locks';
import type { BluetoothKeys, Rental } from '@/services/records';

import type { StepErrorKind } from '../stepFlow';
import { trackBoardAttempt, trackBoardPermission } from './boardEvents';
import { type LockAddress, macOf } from './lockAddress';
import { trackUnlockFailure } from './trackUnlockFailure';

/** Long enough for a slow phone to connect to the ring lock before the next check. */
const CABLE_CHECK_MS = 20_000;

export type LockStepOptions = {
  step: EndRentalStepConfig;
  rental: Rental;
  /** The hardware's name as the rider knows it. */
  hardwareProduct: string;
  address: LockAddress;
  vendorId: string | null;
  fetchKeys: () => Promise<BluetoothKeys | null>;
  rider: LockRider;
  /** The last state that any lock has reported while the screen was in front. */
  lastReport: LockState;

  onDone: () => void;
  /** Opens the camera. Does nothing unless the photo is the next step. */
  onCameraClick?: () => void;
  onError: (message: string, kind: StepErrorKind) => void;
  onBluetoothRefused: () => void;
  /** The ring lock now waits for the rider to push the lever down. */
  onLockReached: () => void;
};

/** Starts what a step does with its lock, if anything. The returned `stop` ends it. */
export function startLockStep(options: LockStepOptions) {
  const { lock, props } = options.step;
  switch (lock?.does) {
    case 'open':
      return props?.doNotAutoUnlock ? undefined : unlock(lock.kind, options);
    case 'await closing':
      return awaitClosing(lock.kind, options);
    case 'await opening':
      return awaitOpening(options);
    case 'close ring':
      return closeRing(options, lock.attempts);
    case 'await cable':
      return awaitCable(options);
    case 'disconnect':
    case undefined:
      return undefined;
  }
}

function unlock(kind: MacAddressLock, options: LockStepOptions) {
  const { step, rental, address, rider, onError } = options;
  const { displayName, stepTimeoutMs, isBoard } = lockTraits[kind];
  const mac = macOf(address);

  if (isBoard) trackBoardAttempt(rental, address);
  if (!mac) {
    onError(unreachableMessage(displayName), step.componentType);
    return undefined;
  }

  return runLockMachine(
    commandLockMachine({
      ...unlockPlan(kind, mac, rider),
      attemptMs: stepTimeoutMs,
      whenDone: 'disconnectLater',
    }),
    {
      onState(state) {
        const isAllowed = state.phase === 'working' && state.waitsFor === 'lock';
        if (isBoard && isAllowed) trackBoardPermission(rental, 'granted');
      },
      onOutcome(outcome) {
        if (outcome.type === 'done') options.onDone();
        if (outcome.type !== 'failed') return;

        trackUnlockFailure(kind, outcome, { rental_id: rental.id, mac_address: mac });
        if (outcome.why === 'noBluetooth') {
          if (isBoard) trackBoardPermission(rental, 'refused');
          reportBluetoothRefusal(options);
        } else {
          onError(unreachableMessage(displayName), step.componentType);
        }
      },
    },
  );
}

/** Completes the step once the lock reports that the rider has closed it. */
function awaitClosing(kind: CheckableLock, options: LockStepOptions) {
  const { rental, address, rider, lastReport, onDone, onCameraClick } = options;
  const mac = macOf(address);
  const { check, everyMs, whenDone, failedEvent } = lockTraits[kind].closing;

  const closing = awaitLockMachine({
    until: ['locked'],
    // A lock that can be asked may have opened unheard since its last report.
    known: mac ? undefined : lastReport,
    check: mac ? serverLockCall(check, mac, rider) : undefined,
    everyMs,
    whenDone,
  });
  return runLockMachine(closing, {
    onOutcome(outcome) {
      if (outcome.type === 'checkFailed') {
        const event = { rental_id: rental.id, ...failureDetails(outcome.error) };
        void Analytics.track(failedEvent, event);
        return;
      }
      onDone();
      onCameraClick?.();
    },
  });
}

/** Completes the step once the lock reports that it is open. Another step, or the rider, opens it. */
function awaitOpening({ lastReport, onDone }: LockStepOptions) {
  const opening = awaitLockMachine({
    until: ['unlocked'],
    known: lastReport,
    whenDone: 'stayConnected',
  });
  return runLockMachine(opening, { onOutcome: onDone });
}

/** Makes a ring lock release its lever. The step is done once the rider has pushed that down. */
function closeRing(options: LockStepOptions, attempts?: number) {
  return runLockMachine(closeRingLockMachine(options.vendorId, attempts), {
    fetchKeys: options.fetchKeys,
    onState: ({ phase }) => phase === 'closing' && options.onLockReached(),
    onOutcome(outcome) {
      if (outcome.type === 'locked') options.onDone();
      if (outcome.type === 'notClosed') {
        options.onError(translate('endRental.errors.userDidNotCloseLock'), 'bluethooth');
      }
      if (outcome.type === 'failed') reportRingFailure(options, outcome);
    },
  });
}

function reportRingFailure(
  options: LockStepOptions,
  { why, error, isLast }: LockFailure & { isLast: boolean },
) {
  const { step, rental, hardwareProduct, onError } = options;
  if (why === 'noBluetooth') {
    reportBluetoothRefusal(options);
    return;
  }
  if (why === 'silent') {
    // The next attempt follows at once, so only the last one tells the rider.
    if (isLast) onError(unreachableMessage(hardwareProduct), step.componentType);
    return;
  }
  if (why === 'noKeys') {
    const event = { rental_id: rental.id, ...failureDetails(error) };
    void Analytics.track('End Rental BLE Unlock Error', event);
  }
  onError(unreachableMessage(hardwareProduct), 'bluethooth');
}

/** Completes the step once the ring lock reports that its cable is plugged in. */
function awaitCable({ vendorId, lastReport, onDone, onCameraClick }: LockStepOptions) {
  const cable = awaitLockMachine({
    until: ['locked_with_plugin_locked'],
    known: lastReport,
    // While the rider fetches the cable, the lock may drop the connection, without which it reports nothing.
    check: ['connectAndGetState', vendorId ?? '', '', '', true],
    everyMs: CABLE_CHECK_MS,
    whenDone: 'disconnect',
  });
  return runLockMachine(cable, {
    onOutcome({ type }) {
      if (type !== 'done') return;
      onDone();
      onCameraClick?.();
    },
  });
}

function reportBluetoothRefusal({ onBluetoothRefused, onError }: LockStepOptions) {
  onBluetoothRefused();
  onError(translate('endRental.errors.bluetoothPermissionDenied'), 'bluethooth');
}

const unreachableMessage = (hardwareProduct: string) =>
  translate('endRental.errors.unableToCommunicate', { hardwareProduct });
