import type { BluetoothKeys } from '@/services/records';

import type { LockCommand, LockModule } from './LockModule.types';
import type { LockState } from './lockState';

/**
 * The work with one lock as a pure state machine: it turns each event into the next state and the
 * effects that follow. `runLockMachine` carries the effects out.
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
  /** A lock reported its state. It may be another lock than the one that was called. */
  | { type: 'report'; state: LockState }
  /** The phone gave up looking for the lock. */
  | { type: 'lockNotFound' }
  | { type: 'bluetooth'; isReady: boolean }
  | { type: 'keys'; keys: BluetoothKeys | null }
  /** The request for keys failed, or the phone refused the command. */
  | { type: 'refused'; error: unknown }
  | { type: 'timeUp'; timer: string };

export type LockEffect<Outcome> =
  // The answer to one of these three is ignored once another of them has begun.
  | { do: 'askForBluetooth' }
  | { do: 'fetchKeys' }
  | { do: 'send'; call: LockCall }
  /** For a command that is repeated: unlike with "send", no refusal is ignored. */
  | { do: 'check'; call: LockCall }
  | { do: 'disconnect' }
  /** Lets the lock finish first. Happens even if the machine is stopped meanwhile. */
  | { do: 'disconnectLater' }
  /** Restarts the timer if it already runs. */
  | { do: 'startTimer'; timer: string; ms: number }
  /** Without a name: stops all timers. */
  | { do: 'stopTimer'; timer?: string }
  /** Hands the outcome to whoever runs the machine. */
  | { do: 'emit'; outcome: Outcome };

/** A command of the lock module with its arguments. */
export type LockCall = {
  [Command in LockCommand]: readonly [Command, ...Parameters<LockModule[Command]>];
}[LockCommand];
