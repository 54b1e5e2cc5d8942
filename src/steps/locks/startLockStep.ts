import type { ClosedLock, EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { AddressedLock } from '@/catalogue/lock.types';
import { locks, openingOf } from '@/catalogue/locks';
import { translate } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import {
  awaitLockMachine,
  closeRingLockMachine,
  commandLockMachine,
  runLockMachine,
  serverLockCall,
  type LockRider,
  type LockState,
} from '@/services/locks';
import type { BluetoothKeys, Rental } from '@/services/records';

import type { StepErrorKind } from '../stepFlow';
import { trackBoardAttempt, trackBoardPermission, type BoardAddress } from './boardEvents';

export type LockStepWork = {
  step: EndRentalStepConfig;
  rental: Rental;
  /** The hardware's name as the rider knows it. */
  hardwareProduct: string;
  address: BoardAddress;
  vendorId: string | null;
  fetchKeys: () => Promise<BluetoothKeys | null>;
  rider: LockRider;
  /** What any lock said last while the screen was open. */
  lastReport: LockState;

  onDone: () => void;
  /** Opens the camera if the photo is next. */
  onCameraClick?: () => void;
  onError: (message: string, kind: StepErrorKind) => void;
  onBluetoothRefused: () => void;
  /** The ring lock was reached, and waits for the rider. */
  onLocking: () => void;
};

/** Does the work of a step with its lock, if it has any, until it is stopped. */
export function startLockStep(work: LockStepWork) {
  const { lock, props } = work.step;
  switch (lock?.does) {
    case 'open':
      return props?.doNotAutoUnlock ? undefined : unlock(lock.kind, work);
    case 'await closing':
      return awaitClosing(lock.kind, work);
    case 'await opening':
      return awaitOpening(work);
    case 'close ring':
      return closeRing(work, lock.attempts);
    case 'await cable':
      return awaitCable(work);
    case 'let go':
    case undefined:
      return undefined;
  }
}

function closeRing(work: LockStepWork, attempts?: number) {
  const { step, rental, onError } = work;
  return runLockMachine(closeRingLockMachine(work.vendorId, attempts), {
    fetchKeys: work.fetchKeys,
    onState: ({ phase }) => phase === 'closing' && work.onLocking(),
    onOutcome(outcome) {
      if (outcome.type === 'locked') work.onDone();
      if (outcome.type === 'notClosed') {
        onError(translate('endRental.errors.userDidNotCloseLock'), 'bluethooth');
      }
      if (outcome.type !== 'failed') return;

      if (outcome.why === 'silent') {
        if (outcome.isLast) onError(cannotReach(work.hardwareProduct), step.componentType);
        return;
      }
      if (outcome.why === 'noBluetooth') {
        work.onBluetoothRefused();
        onError(translate('endRental.errors.bluetoothPermissionDenied'), 'bluethooth');
        return;
      }
      if (outcome.why === 'noKeys') {
        void Analytics.track('End Rental BLE Unlock Error', {
          rental_id: rental.id,
          ...failureDetails(outcome.error),
        });
      }
      onError(cannotReach(work.hardwareProduct), 'bluethooth');
    },
  });
}

function unlock(kind: AddressedLock, work: LockStepWork) {
  const { step, rental, address, rider, onError } = work;
  const { name, stepPatienceMs, isBoard, trackStepFailure } = locks[kind];
  const mac = address.resolvedMac || address.hardwareMac;

  if (isBoard) trackBoardAttempt(rental, address);
  if (!mac) {
    onError(cannotReach(name), step.componentType);
    return undefined;
  }

  return runLockMachine(
    commandLockMachine({
      ...openingOf(kind, mac, rider),
      attemptMs: stepPatienceMs,
      whenDone: 'disconnectLater',
    }),
    {
      onState(state) {
        const isAllowed = state.phase === 'working' && state.waitsFor === 'lock';
        if (isBoard && isAllowed) trackBoardPermission(rental, true);
      },
      onOutcome(outcome) {
        if (outcome.type === 'done') work.onDone();
        if (outcome.type !== 'failed') return;

        const { why, error } = outcome;
        const timestamp = new Date().toISOString();
        const facts = { rental_id: rental.id, mac_address: mac, platform: 'android', timestamp };
        trackStepFailure[why]?.(facts, error);

        if (why === 'noBluetooth') {
          if (isBoard) trackBoardPermission(rental, false);
          work.onBluetoothRefused();
          return onError(translate('endRental.errors.bluetoothPermissionDenied'), 'bluethooth');
        }
        onError(cannotReach(name), step.componentType);
      },
    },
  );
}

function awaitCable({ lastReport, onDone, onCameraClick }: LockStepWork) {
  const cable = awaitLockMachine({
    until: ['locked_with_plugin_locked'],
    known: lastReport,
    whenDone: 'disconnect',
  });
  return runLockMachine(cable, {
    onOutcome() {
      onDone();
      onCameraClick?.();
    },
  });
}

/** Another step, or the rider, opens the padlock. */
function awaitOpening({ lastReport, onDone }: LockStepWork) {
  const opening = awaitLockMachine({
    until: ['unlocked'],
    known: lastReport,
    whenDone: 'stayConnected',
  });
  return runLockMachine(opening, { onOutcome: onDone });
}

/** The rider closes the lock by hand, and may be the only one to tell. */
function awaitClosing(kind: ClosedLock, work: LockStepWork) {
  const { rental, address, rider, lastReport, onDone, onCameraClick } = work;
  const mac = address.resolvedMac || address.hardwareMac;
  const { check, everyMs, whenDone, failedEvent } = locks[kind].closing;

  const closing = awaitLockMachine({
    until: ['locked'],
    known: lastReport,
    check: mac ? serverLockCall(check, mac, rider) : undefined,
    everyMs,
    whenDone,
  });
  return runLockMachine(closing, {
    onOutcome(outcome) {
      if (outcome.type === 'checkFailed') {
        void Analytics.track(failedEvent, {
          rental_id: rental.id,
          ...failureDetails(outcome.error),
        });
        return;
      }
      onDone();
      onCameraClick?.();
    },
  });
}

const cannotReach = (hardwareProduct: string) =>
  translate('endRental.errors.unableToCommunicate', { hardwareProduct });
