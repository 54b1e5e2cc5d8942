import type { Events } from '@/services/analytics';
import {
  boardLockCall,
  serverLockCall,
  type LockCall,
  type LockPlan,
  type LockRider,
} from '@/services/locks';

import type { MacAddressLock } from './lock.types';

type LockTraits = {
  /** True: if the lock does not open at the start, the rental ends without charge. False: it goes on. */
  endsRentalIfUnopened: boolean;
  displayName: string;
  openCall: (mac: string, rider: LockRider) => LockCall;
  /** Sends the command again after each report from the lock, until it is open. */
  repeats?: boolean;
  /** How long the app waits for the lock to open, at the start of a rental and during the ride. */
  timeoutMs: number;
  /** Like `timeoutMs`, but for a lock that opens in a list of steps, for example during a return. */
  stepTimeoutMs: number;
  /** A controller board. Its commands and reports during a step have analytics events of their own. */
  isBoard?: boolean;
  start: FailureReports & {
    refusedMessage: string;
    /** A refused command is also tracked as missing Bluetooth keys. */
    tracksMissingKeys?: boolean;
  };
};

/** What riders read and analytics gets when the phone refuses a command or the lock stays silent. */
type FailureReports = {
  silentMessage: string;
  refusedEvent: EventWith<{ rental_id: string; error_message: string; timestamp: string }>;
  silentEvent?: EventWith<{ rental_id: string; mac_address: string; timestamp: string }>;
};

/** The names of the analytics events that take these properties. */
type EventWith<Properties> = {
  [Name in keyof Events]: Properties extends Events[Name] ? Name : never;
}[keyof Events];

type RideTraits = FailureReports & Pick<LockPlan, 'whenDone'>;

/** How the phone asks a lock whether the rider has closed it. */
type ClosingTraits = {
  check: 'checkOmniLockState' | 'checkNokeLockState';
  everyMs?: number;
  whenDone: LockPlan['whenDone'];
  failedEvent: FailureReports['refusedEvent'];
};

const lockNotFound = 'Lock not found. Please make sure you are near the lock and try again.';

export const lockTraits: {
  axa: Pick<LockTraits, 'endsRentalIfUnopened'>;
  velkaro: LockTraits & { ride: RideTraits };
  omni: LockTraits & { ride: RideTraits; closing: ClosingTraits };
  noke: LockTraits & { closing: ClosingTraits };
} = {
  axa: { endsRentalIfUnopened: true },

  velkaro: {
    endsRentalIfUnopened: true,
    displayName: 'Velkaro lock',
    openCall: boardLockCall,
    timeoutMs: 45_000,
    stepTimeoutMs: 45_000,
    isBoard: true,
    start: {
      refusedMessage: 'Failed to unlock Velkaro controller',
      silentMessage: lockNotFound,
      refusedEvent: 'Velkaro Controller Unlock Failed',
      silentEvent: 'Velkaro BLE Start Rental Timeout',
    },
    ride: {
      whenDone: 'stayConnected',
      silentMessage: lockNotFound,
      refusedEvent: 'Velkaro Unlock Error',
      silentEvent: 'Velkaro Mid-Rental Unlock Timeout',
    },
  },

  omni: {
    endsRentalIfUnopened: false,
    displayName: 'Omni lock',
    openCall: (mac, rider) => serverLockCall('unlockOmni', mac, rider),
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
    displayName: 'Noke lock',
    openCall: (mac, rider) => serverLockCall('unlockNoke', mac, rider),
    repeats: true,
    timeoutMs: 45_000,
    // Long, because the padlock sleeps until the rider presses its button.
    stepTimeoutMs: 150_000,
    start: {
      refusedMessage: 'Failed to unlock Noke lock',
      tracksMissingKeys: true,
      silentMessage: lockNotFound,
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
  const { openCall, repeats } = lockTraits[kind];
  return {
    call: () => openCall(mac, rider),
    repeats,
    until: ['unlocked'],
  } satisfies Partial<LockPlan>;
}
