import type { Events } from '@/services/analytics';
import {
  boardLockCall,
  serverLockCall,
  type LockCall,
  type LockPlan,
  type LockRider,
} from '@/services/locks';

import type { CheckableLock, RideLock } from './endRental.types';
import type { MacAddressLock } from './lock.types';

type LockTraits = {
  /** If the lock stays closed at the start, the rental ends without charge. Otherwise the rental goes on. */
  endsRentalIfUnopened: boolean;
  /** In messages to riders. */
  name: string;
  open: (mac: string, rider: LockRider) => LockCall;
  /** Sends the command again after each report from the lock, until it is open. */
  repeats?: boolean;
  /** How long the start and the ride wait for the lock to open. */
  timeoutMs: number;
  /** How long a step of a list waits for the lock to open. */
  stepTimeoutMs: number;
  /** A controller board: steps track each command to it and each of its reports. */
  isBoard?: boolean;
  start: FailureReports & { refusedMessage: string; refusedForLackOfKeys?: boolean };
};

/** What riders read and analytics gets when the phone refuses a command or the lock stays silent. */
type FailureReports = {
  silentMessage: string;
  refusedEvent: EventWith<{ rental_id: string; error_message: string; timestamp: string }>;
  silentEvent?: EventWith<{ rental_id: string; mac_address: string; timestamp: string }>;
};

/** The names of the events that take these properties. */
type EventWith<Properties> = {
  [Name in keyof Events]: Properties extends Events[Name] ? Name : never;
}[keyof Events];

/** How the phone asks a lock whether the rider has closed it. */
type Closing = {
  check: 'checkOmniLockState' | 'checkNokeLockState';
  everyMs?: number;
  whenDone: LockPlan['whenDone'];
  failedEvent: FailureReports['refusedEvent'];
};

const notFound = 'Lock not found. Please make sure you are near the lock and try again.';

/** How the kinds of lock differ. */
export const lockTraits: Record<'axa', Pick<LockTraits, 'endsRentalIfUnopened'>> &
  Record<MacAddressLock, LockTraits> &
  Record<RideLock, { ride: FailureReports & Pick<LockPlan, 'whenDone'> }> &
  Record<CheckableLock, { closing: Closing }> = {
  axa: { endsRentalIfUnopened: true },

  velkaro: {
    endsRentalIfUnopened: true,
    name: 'Velkaro lock',
    open: boardLockCall,
    timeoutMs: 45_000,
    stepTimeoutMs: 45_000,
    isBoard: true,
    start: {
      refusedMessage: 'Failed to unlock Velkaro controller',
      silentMessage: notFound,
      refusedEvent: 'Velkaro Controller Unlock Failed',
      silentEvent: 'Velkaro BLE Start Rental Timeout',
    },
    ride: {
      whenDone: 'stayConnected',
      silentMessage: notFound,
      refusedEvent: 'Velkaro Unlock Error',
      silentEvent: 'Velkaro Mid-Rental Unlock Timeout',
    },
  },

  omni: {
    endsRentalIfUnopened: false,
    name: 'Omni lock',
    open: (mac, rider) => serverLockCall('unlockOmni', mac, rider),
    timeoutMs: 60_000,
    stepTimeoutMs: 45_000,
    start: {
      refusedMessage: 'Failed to unlock Omni lock',
      silentMessage: 'Omni BLE timeout — could not confirm unlock',
      refusedEvent: 'Omni Unlock Failed',
      silentEvent: 'Omni BLE Connect Timeout',
    },
    ride: {
      whenDone: 'disconnect',
      silentMessage: 'Omni lock timed out. Please try again.',
      refusedEvent: 'Omni Unlock Error',
    },
    closing: {
      check: 'checkOmniLockState',
      whenDone: 'disconnectLater',
      failedEvent: 'Omni Lock State Check Error',
    },
  },

  noke: {
    endsRentalIfUnopened: false,
    name: 'Noke lock',
    open: (mac, rider) => serverLockCall('unlockNoke', mac, rider),
    repeats: true,
    timeoutMs: 45_000,
    // The padlock sleeps until the rider presses its button.
    stepTimeoutMs: 150_000,
    start: {
      refusedMessage: 'Failed to unlock Noke lock',
      refusedForLackOfKeys: true,
      silentMessage: notFound,
      refusedEvent: 'Noke Unlock Failed',
    },
    closing: {
      check: 'checkNokeLockState',
      everyMs: 1_000,
      whenDone: 'stayConnected',
      failedEvent: 'Noke Lock State Check Error',
    },
  },
};

/** The command that opens a lock, and the report that confirms it. */
export function unlockPlan(kind: MacAddressLock, mac: string, rider: LockRider) {
  const { open, repeats } = lockTraits[kind];
  return { call: () => open(mac, rider), repeats, until: ['unlocked'] } satisfies Partial<LockPlan>;
}
