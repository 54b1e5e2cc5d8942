import type { BleHandler } from '@/catalogue/lock.types';
import type { UnlockState } from '@/catalogue/startRental.types';
import type { StartRentalParams } from '@/rental/routes';
import type { useHullCheck } from '@/services/hull-check';
import type { LockOutcome } from '@/services/locks';
import type { getProcedureClient, Mutations } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** One run of the steps that start a rental, with what they have found out so far. */
export type StartRun = {
  params: StartRentalParams;
  services: StartServices;
  callbacks: StartCallbacks;
  begunAt: number;
  /** Set once the server has created it. */
  rental?: Rental;
  /** Set by the function that `runStartSteps` returns: no further step runs. */
  isStopped: boolean;
  stopLock: () => void;
};

/** What the steps need from the app. */
export type StartServices = {
  rider: { phone: string; userToken: string };
  client: ReturnType<typeof getProcedureClient>;
  createRental: (input: RentalInput) => Promise<Rental>;
  setRentalCreated: ReturnType<typeof useHullCheck>['setRentalCreated'];
};

export type RentalInput = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

export type StartState = UnlockState | 'unlocked';

export type StartCallbacks = {
  onState: (state: StartState) => void;
  onRental: (rental: Rental) => void;
  /** For locks that are tried several times: an attempt has failed, or the next one begins. */
  onAttempt: (outcome: LockOutcome) => void;
  /** Undefined once the lock is tried again after a failure, or has opened after all. */
  onFailure: (failure: StartFailure | undefined) => void;
  /** Nothing is left to do but to call `openNext`, which leaves the screen. */
  onDone: (openNext: () => void) => void;
};

export type StartFailure = {
  message: string;
  /** From the server, or a `BLUETOOTH_…` type if the lock did not open. */
  errorType?: string;
  /** The server has not answered, so the rental may run all the same. */
  mayHaveStarted?: boolean;
};

export type OpenLockOptions = Pick<StartRun, 'params' | 'rental'> &
  Pick<StartServices, 'rider' | 'client'> &
  Pick<StartCallbacks, 'onAttempt' | 'onFailure'> & {
    handler: BleHandler;
    /** May follow `onFailure`: some locks open late. */
    onOpen: () => void;
  };

/** For the function that opens one kind of lock. */
export type LockOpenerOptions = OpenLockOptions & { onBluetoothDenied: () => void };
