import type { BluetoothKeys } from '@/services/records';

import type { LockCommand, LockModule } from './LockModule.types';
import type { LockState } from './lockState';

/**
 * The steps of one task with a lock, as a pure state machine: each event leads to the next state and to
 * effects, which `runLockMachine` carries out.
 */
export type LockMachine<State, Outcome> = {
  start: LockTransition<State, Outcome>;
  next(state: State, event: LockMachineEvent): LockTransition<State, Outcome>;
};

/** The next state and its effects. `false` and `undefined` stand for an effect that is not needed. */
export type LockTransition<State, Outcome> = readonly [
  State,
  ...(LockEffect<Outcome> | false | undefined)[],
];

export type LockMachineEvent =
  /** A lock reported its state, perhaps not the lock that got the command. */
  | { type: 'report'; state: LockState }
  | { type: 'lockNotFound' }
  /** The phone has taken the command, perhaps only once it was connected to the lock. */
  | { type: 'taken' }
  | { type: 'bluetooth'; isOn: boolean }
  | { type: 'keys'; keys: BluetoothKeys | null }
  /** The request for keys failed, or the phone refused the command. */
  | { type: 'requestFailed'; error: unknown }
  | { type: 'timeUp'; timer: string };

export type LockEffect<Outcome> =
  // These three are requests: the answer to one is ignored once the next has begun.
  | { do: 'askForBluetooth' }
  | { do: 'fetchKeys' }
  | { do: 'send'; call: LockCall }
  /** Asks the lock for its state. Several checks may run at once, and each one that fails is reported. */
  | { do: 'check'; call: LockCall }
  | { do: 'disconnect' }
  /** Leaves the lock ten seconds to finish. Happens even if the machine is stopped meanwhile. */
  | { do: 'disconnectLater' }
  /** Restarts the timer if it already runs. */
  | { do: 'startTimer'; timer: string; ms: number }
  | { do: 'stopTimer'; timer: string }
  | { do: 'stopAllTimers' }
  /** Calls `onOutcome` of `runLockMachine`. */
  | { do: 'emit'; outcome: Outcome };

/** A command of the lock module with its arguments. */
export type LockCall = {
  [Command in LockCommand]: readonly [Command, ...Parameters<LockModule[Command]>];
}[LockCommand];
