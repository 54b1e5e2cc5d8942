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
  /** Undefined until the server has created it. */
  rental?: Rental;
  /** Set when the start screen closes or hands over to another: no further step begins then. */
  isStopped: boolean;
  stopLock: () => void;
};

/** What starting a rental needs from the app. */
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
  onFailure: (failure: StartFailure) => void;
  /** After a failure: the lock is being tried again, or has opened late. */
  onFailureOver: () => void;
  /** Nothing is left to do but to call `openNext`, which leaves the screen. */
  onDone: (openNext: () => void) => void;
};

export type StartFailure = {
  message: string;
  /** From the server, or a `BLUETOOTH_…` type if the lock did not open. */
  errorType?: string;
  /** The server has not answered, so the rental may have begun. */
  mayHaveStarted?: boolean;
  /** The phone seems to have slept while the app waited for the lock, which may have opened unheard. */
  mayHaveOpened?: boolean;
};

export type LockCallbacks = {
  /** May follow `onFailure`: some locks open late. */
  onOpen: () => void;
  onFailure: (failure: StartFailure) => void;
  onNoBluetooth: () => void;
};
