import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import { translate } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import {
  awaitLock,
  boardCall,
  closeRingLock,
  commandLock,
  runLockMachine,
  serverLockCall,
  type LockPlan,
  type LockRider,
  type LockState,
} from '@/services/locks';
import type { BluetoothKeys, Rental } from '@/services/records';

import type { StepErrorKind } from '../stepFlow';
import { trackBoardAttempt, trackBoardPermission, type BoardAddress } from './boardEvents';
import { unlockFailureEvents, type UnlockStepId } from './unlockEvents';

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
  /** The rider has pressed "Retry". */
  isRetry: boolean;

  onDone: () => void;
  onCameraClick?: () => void;
  onError: (message: string, kind: StepErrorKind) => void;
  onBluetoothRefused: () => void;
  /** The ring lock waits for the rider. */
  onLocking: () => void;
};

/** Does the work of a step with its lock, if it has any, until it is stopped. */
export function startLockStep(work: LockStepWork) {
  const { id, props } = work.step;
  if (id === 'ringLock') return closeRing(work);
  if (id === 'cableLock' && props?.detectCableLock) return awaitCable(work);
  if (id === 'lockOmniPadlock' || id === 'lockPadlock') return awaitClosing(work);
  if (id === 'unlockPadlock') return awaitOpening(work);
  if (id in unlocks && !props?.doNotAutoUnlock) return unlock(id as UnlockStepId, work);
  return undefined;
}

function closeRing(work: LockStepWork) {
  const { step, rental, onError } = work;
  return runLockMachine(closeRingLock(work.vendorId, work.lastReport), {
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
      if (outcome.why === 'noBluetooth') work.onBluetoothRefused();
      if (outcome.why === 'noKeys') {
        void Analytics.track('End Rental BLE Unlock Error', {
          rental_id: rental.id,
          ...failureDetails(outcome.error),
        });
      }
      onError(translate('endRental.errors.bluetoothPermissionDenied'), 'bluethooth');
    },
  });
}

const unlocks: Record<UnlockStepId, { lock: string; plan: Plan }> = {
  unlockOmniPadlock: {
    lock: 'Omni lock',
    plan: (mac, rider) => ({
      call: () => serverLockCall('unlockOmni', mac, rider),
      attemptMs: 45_000,
    }),
  },
  padlock: {
    lock: 'Noke lock',
    plan: (mac, rider) => ({
      call: () => serverLockCall('unlockNoke', mac, rider),
      repeats: true,
      attemptMs: 45_000,
    }),
  },
  swingLock: {
    lock: 'Velkaro lock',
    plan: (mac, rider) => ({ call: () => boardCall(mac, rider), attemptMs: 45_000 }),
  },
};
type Plan = (
  mac: string,
  rider: LockRider,
) => Pick<LockPlan, 'call'> & Partial<Pick<LockPlan, 'attemptMs' | 'repeats'>>;

/** A command refused sooner than this would be refused at every try. */
const AT_ONCE_MS = 1_000;

function unlock(id: UnlockStepId, work: LockStepWork) {
  const { step, rental, address, rider, isRetry, onError } = work;
  const { lock, plan } = unlocks[id];
  const mac = address.resolvedMac || address.hardwareMac;
  const isBoard = id === 'swingLock';

  if (isBoard) trackBoardAttempt(rental, address);
  if (!mac) {
    // After "Retry" the card stays free of errors, so that the rider can finish the step by hand.
    if (!isRetry) onError(cannotReach(lock), step.componentType);
    return undefined;
  }

  return runLockMachine(
    commandLock({ ...plan(mac, rider), until: ['unlocked'], whenDone: 'disconnectLater' }),
    {
      onState(state) {
        const isAllowed = state.phase === 'working' && state.at === 'lock';
        if (isBoard && isAllowed) trackBoardPermission(rental, true);
      },
      onOutcome(outcome) {
        if (outcome.type === 'done') work.onDone();
        if (outcome.type !== 'failed') return;

        const { why, error, afterMs = 0 } = outcome;
        const timestamp = new Date().toISOString();
        const facts = { rental_id: rental.id, mac_address: mac, platform: 'android', timestamp };
        unlockFailureEvents[id][why]?.(facts, error);

        if (why === 'noBluetooth') {
          if (isBoard) trackBoardPermission(rental, false);
          work.onBluetoothRefused();
          if (isRetry || id === 'unlockOmniPadlock') return;
          return onError(translate('endRental.errors.bluetoothPermissionDenied'), 'bluethooth');
        }
        if (isRetry && why === 'refused' && afterMs < AT_ONCE_MS) return;
        onError(cannotReach(lock), step.componentType);
      },
    },
  );
}

function awaitCable({ lastReport, onDone, onCameraClick }: LockStepWork) {
  const cable = awaitLock({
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
  const opening = awaitLock({
    until: ['unlocked'],
    known: lastReport,
    whenDone: 'stayConnected',
  });
  return runLockMachine(opening, { onOutcome: onDone });
}

/** The rider closes the lock by hand, and may be the only one to tell. */
function awaitClosing(work: LockStepWork) {
  const { step, rental, address, rider, lastReport, onDone, onCameraClick } = work;
  const isOmni = step.id === 'lockOmniPadlock';
  const mac = address.resolvedMac || address.hardwareMac;
  const check = isOmni ? 'checkOmniLockState' : 'checkNokeLockState';

  const closing = awaitLock({
    until: ['locked'],
    known: lastReport,
    check: mac ? serverLockCall(check, mac, rider) : undefined,
    everyMs: isOmni ? undefined : 1_000,
    whenDone: isOmni ? 'disconnectLater' : 'stayConnected',
  });
  return runLockMachine(closing, {
    onOutcome(outcome) {
      if (outcome.type === 'checkFailed') {
        void Analytics.track(
          isOmni ? 'Omni Lock State Check Error' : 'Noke Lock State Check Error',
          { rental_id: rental.id, ...failureDetails(outcome.error) },
        );
        return;
      }
      onDone();
      if (!isOmni) onCameraClick?.();
    },
  });
}

const cannotReach = (hardwareProduct: string) =>
  translate('endRental.errors.unableToCommunicate', { hardwareProduct });
