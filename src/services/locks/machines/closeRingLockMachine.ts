import { keyLockCall } from '../lockCalls';
import type { LockMachine, LockTransition } from '../lockMachine';
import type { LockState } from '../lockState';
import { commandLockMachine, type LockCommandState, type LockOutcome } from './commandLockMachine';

export type RingLockState =
  | { phase: 'connecting'; command: LockCommandState }
  /** The lock waits for the rider to push the lever down. */
  | { phase: 'closing' }
  | { phase: 'locked' }
  | { phase: 'failed' };

export type RingLockOutcome =
  | { type: 'locked' }
  | { type: 'notClosed' }
  /** Of an attempt to connect. */
  | LockOutcome;

const ATTEMPT_MS = 20_000;
const CLOSING_MS = 15_000;
/** Long, since the rider may have things to take off the bike first. */
const WAIT_FOR_RIDER_MS = 120_000;

type Transition = LockTransition<RingLockState, RingLockOutcome>;

/** Closes a ring lock: the phone releases its lever, and the rider pushes the lever down. */
export function closeRingLockMachine(
  vendorId: string | null | undefined,
  attempts = 4,
): LockMachine<RingLockState, RingLockOutcome> {
  const connection = commandLockMachine({
    call: keys => keyLockCall('lock', vendorId, keys),
    keys: 'fresh',
    // `next` below handles the reports.
    until: [],
    attempts,
    attemptMs: ATTEMPT_MS,
    pauseAfterRefusalMs: ATTEMPT_MS,
    asksForBluetoothAgain: true,
    whenSilent: 'disconnectAtTheEnd',
    whenDone: 'stayConnected',
  });

  return {
    start: whileConnecting(connection.start),

    next(state, event) {
      if (state.phase === 'locked') return [state];
      if (event.type === 'report') {
        if (isLocked(event.state)) return locked;
        if (event.state === 'locking') return waitForClosing(CLOSING_MS);
        // The lock is connected, but the rider has not pushed the lever yet, or let go of it too early.
        if (event.state === 'unlocked' && wasCommanded(state)) {
          return waitForClosing(WAIT_FOR_RIDER_MS);
        }
      }
      if (event.type === 'timeUp' && event.timer === 'closing') return notClosed;
      if (state.phase !== 'connecting') return [state];
      return whileConnecting(connection.next(state.command, event));
    },
  };
}

const locked: Transition = [
  { phase: 'locked' },
  { do: 'stopTimer' },
  { do: 'emit', outcome: { type: 'locked' } },
];

const notClosed: Transition = [
  { phase: 'failed' },
  { do: 'disconnect' },
  { do: 'emit', outcome: { type: 'notClosed' } },
];

const waitForClosing = (ms: number): Transition => [
  { phase: 'closing' },
  { do: 'stopTimer' },
  { do: 'startTimer', timer: 'closing', ms },
];

/** Turns a transition of the machine that connects into one of this machine. */
function whileConnecting([command, ...effects]: LockTransition<
  LockCommandState,
  LockOutcome
>): Transition {
  if (command.phase === 'failed') return [{ phase: 'failed' }, ...effects];
  return [{ phase: 'connecting', command }, ...effects];
}

/** Whether the lock was told to close. An "unlocked" before that does not answer the command. */
function wasCommanded(state: RingLockState) {
  if (state.phase !== 'connecting') return state.phase === 'closing';
  return state.command.phase === 'working' && state.command.waitsFor === 'lock';
}

function isLocked(state: LockState) {
  return state === 'locked' || state === 'locked_with_plugin_locked';
}
