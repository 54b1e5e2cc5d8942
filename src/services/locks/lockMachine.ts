import type { BluetoothKeys } from '@/services/records';

import type { LockCommand, LockModule } from './LockModule.types';
import type { LockState } from './lockState';

/**
 * The work with one lock as a pure rule: what has happened goes in, the next state and the orders
 * that follow from it come out. `runLockMachine` carries the orders out.
 */
export type LockMachine<State, Outcome> = {
  start: LockTurn<State, Outcome>;
  next(state: State, news: LockNews): LockTurn<State, Outcome>;
};

export type LockTurn<State, Outcome> = readonly [State, ...LockOrder<Outcome>[]];

export type LockNews =
  /** A lock spoke, not necessarily the one that was meant. */
  | { type: 'report'; state: LockState }
  /** The phone gave up looking for the lock. */
  | { type: 'lockNotFound' }
  | { type: 'bluetooth'; isReady: boolean }
  | { type: 'keys'; keys: BluetoothKeys | null }
  /** The request for keys failed, or the phone refused the command. */
  | { type: 'refused'; error: unknown }
  | { type: 'timeUp'; timer: string };

export type LockOrder<Outcome> =
  // The answer to one of these three counts until the next of them is asked for.
  | { do: 'askForBluetooth' }
  | { do: 'fetchKeys' }
  | { do: 'send'; call: LockCall }
  /** A question that is asked again and again: each refusal counts, however late. */
  | { do: 'check'; call: LockCall }
  | { do: 'disconnect' }
  /** Lets the lock finish first. It happens even when the screen has gone. */
  | { do: 'disconnectLater' }
  /** A timer that runs already starts anew. */
  | { do: 'wait'; timer: string; ms: number }
  /** For one timer, or for all. */
  | { do: 'stopWaiting'; timer?: string }
  /** Goes to the screen. */
  | { do: 'tell'; outcome: Outcome };

/** A command with its arguments. */
export type LockCall = {
  [Command in LockCommand]: readonly [Command, ...Parameters<LockModule[Command]>];
}[LockCommand];
