import { Analytics, failureDetails, type Events } from '@/services/analytics';
import {
  boardLockCall,
  serverLockCall,
  type LockCall,
  type LockFailure,
  type LockPlan,
  type LockRider,
} from '@/services/locks';

import type { ClosedLock, RideLock } from './endRental.types';
import type { AddressedLock } from './lock.types';

type Lock = {
  /** A rental ends at once when its lock did not open. With others the rider may try again. */
  endsUnopened: boolean;
  /** As riders read it. */
  name: string;
  open: (mac: string, rider: LockRider) => LockCall;
  /** Some need the command again with each word they say. */
  repeats?: boolean;
  /** Until the start and the ride give up. */
  patienceMs: number;
  /** Until a step does. */
  stepPatienceMs: number;
  /** Steps record whatever a controller board is asked and says. */
  isBoard?: boolean;
  start: Failures & { refused: string; refusedForLackOfKeys?: boolean };
  /** What is measured when it does not open in a list of steps. */
  trackStepFailure: Partial<Record<LockFailure['why'], (facts: Facts, error: unknown) => unknown>>;
};

type Failures = {
  silent: string;
  refusedEvent: EventWith<{ rental_id: string; error_message: string; timestamp: string }>;
  silentEvent?: EventWith<{ rental_id: string; mac_address: string; timestamp: string }>;
};

/** The events that take these properties. */
type EventWith<Properties> = {
  [Name in keyof Events]: Properties extends Events[Name] ? Name : never;
}[keyof Events];

/** How a lock is asked whether the rider has closed it. */
type Closing = {
  check: 'checkOmniLockState' | 'checkNokeLockState';
  everyMs?: number;
  whenDone: LockPlan['whenDone'];
  failedEvent: Failures['refusedEvent'];
};

type Facts = { rental_id: string; mac_address: string; platform: string; timestamp: string };

const notFound = 'Lock not found. Please make sure you are near the lock and try again.';

/** Whatever differs between locks, side by side. */
export const locks: Record<'axa', Pick<Lock, 'endsUnopened'>> &
  Record<AddressedLock, Lock> &
  Record<RideLock, { ride: Failures & Pick<LockPlan, 'whenDone'> }> &
  Record<ClosedLock, { closing: Closing }> = {
  axa: { endsUnopened: true },

  velkaro: {
    endsUnopened: true,
    name: 'Velkaro lock',
    open: boardLockCall,
    patienceMs: 45_000,
    stepPatienceMs: 45_000,
    isBoard: true,
    start: {
      refused: 'Failed to unlock Velkaro controller',
      silent: notFound,
      refusedEvent: 'Velkaro Controller Unlock Failed',
      silentEvent: 'Velkaro BLE Start Rental Timeout',
    },
    ride: {
      whenDone: 'stayConnected',
      silent: notFound,
      refusedEvent: 'Velkaro Unlock Error',
      silentEvent: 'Velkaro Mid-Rental Unlock Timeout',
    },
    trackStepFailure: {
      refused: ({ rental_id }, error) =>
        Analytics.track('Velkaro Controller Unlock Error', { rental_id, ...failureDetails(error) }),
      notFound: ({ rental_id, platform, timestamp }) =>
        Analytics.track('Velkaro BLE Scan Timeout', {
          rental_id,
          step_id: 'swingLock',
          platform,
          timestamp,
        }),
      silent: facts => Analytics.track('Velkaro BLE Unlock Timeout', facts),
    },
  },

  omni: {
    endsUnopened: false,
    name: 'Omni lock',
    open: (mac, rider) => serverLockCall('unlockOmni', mac, rider),
    patienceMs: 60_000,
    stepPatienceMs: 45_000,
    start: {
      refused: 'Failed to unlock Omni lock',
      silent: 'Omni BLE timeout — could not confirm unlock',
      refusedEvent: 'Omni Unlock Failed',
      silentEvent: 'Omni BLE Connect Timeout',
    },
    ride: {
      whenDone: 'disconnect',
      silent: 'Omni lock timed out. Please try again.',
      refusedEvent: 'Omni Unlock Error',
    },
    trackStepFailure: {
      noBluetooth: ({ rental_id, timestamp }) =>
        Analytics.track('BLE Permission Denied On End-Rental Omni Unlock', {
          rental_id,
          timestamp,
        }),
      refused: ({ rental_id }, error) =>
        Analytics.track('Omni Unlock Error (end rental)', { rental_id, ...failureDetails(error) }),
      notFound: ({ rental_id, timestamp }) =>
        Analytics.track('Omni BLE Native Unlock Timeout (end rental)', { rental_id, timestamp }),
      silent: facts => Analytics.track('Omni BLE Unlock Timeout (end rental)', facts),
    },
    closing: {
      check: 'checkOmniLockState',
      whenDone: 'disconnectLater',
      failedEvent: 'Omni Lock State Check Error',
    },
  },

  noke: {
    endsUnopened: false,
    name: 'Noke lock',
    open: (mac, rider) => serverLockCall('unlockNoke', mac, rider),
    repeats: true,
    patienceMs: 45_000,
    // It sleeps until its rider has found its button.
    stepPatienceMs: 150_000,
    start: {
      refused: 'Failed to unlock Noke lock',
      refusedForLackOfKeys: true,
      silent: notFound,
      refusedEvent: 'Noke Unlock Failed',
    },
    trackStepFailure: {
      refused: ({ rental_id }, error) =>
        Analytics.track('Noke Unlock Error', { rental_id, ...failureDetails(error) }),
    },
    closing: {
      check: 'checkNokeLockState',
      everyMs: 1_000,
      whenDone: 'stayConnected',
      failedEvent: 'Noke Lock State Check Error',
    },
  },
};

/** What opens a lock, be it at the start, in a ride or in a list of steps. */
export function openingOf(kind: AddressedLock, mac: string, rider: LockRider) {
  const { open, repeats } = locks[kind];
  return { call: () => open(mac, rider), repeats, until: ['unlocked'] } satisfies Partial<LockPlan>;
}
