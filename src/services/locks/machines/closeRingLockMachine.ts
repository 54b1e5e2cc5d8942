import { keyLockCall } from '../lockCalls';
import type { LockMachine, LockTransition } from '../lockMachine';
import type { LockState } from '../lockState';
import { commandLockMachine, type LockCommandState, type LockOutcome } from './commandLockMachine';

export type RingLockState =
  | { phase: 'connecting'; command: LockCommandState }
  /** The lock waits for the rider to push the lever down. */
  | { phase: 'closing' }
  | { phase: 'locked' }
  | { phase: 'failed'; wasSent: boolean };

export type RingLockOutcome = { type: 'locked' } | { type: 'notClosed' } | LockOutcome;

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
    // No report ends this machine: `afterReport` handles them all.
    until: [],
    attempts,
    attemptMs: ATTEMPT_MS,
    pauseAfterRefusalMs: ATTEMPT_MS,
    asksForBluetoothAgain: true,
    whenSilent: 'disconnectAtTheEnd',
    whenDone: 'stayConnected',
  });

  return {
    start: toRingTransition(connection.start),

    next(state, event) {
      if (state.phase === 'locked') return [state];
      if (event.type === 'report') {
        return isBeforeCommand(state) ? [state] : afterReport(state, event.state);
      }
      if (state.phase === 'connecting') {
        return toRingTransition(connection.next(state.command, event));
      }
      return state.phase === 'closing' && event.type === 'timeUp' ? notClosed : [state];
    },
  };
}

/** Turns a transition of `connection` into one of the ring lock's machine. */
function toRingTransition([command, ...effects]: LockTransition<
  LockCommandState,
  LockOutcome
>): Transition {
  if (command.phase === 'failed') return [command, ...effects];
  return [{ phase: 'connecting', command }, ...effects];
}

/** Reports that come before the command may be about the lock of another bike. */
function isBeforeCommand(state: RingLockState) {
  const command = state.phase === 'connecting' ? state.command : state;
  return 'wasSent' in command && !command.wasSent;
}

/** A report counts even after the machine has given up: the rider may close the lock late. */
function afterReport(state: RingLockState, reported: LockState): Transition {
  switch (reported) {
    case 'locked':
    case 'locked_with_plugin_locked':
      return [
        { phase: 'locked' },
        { do: 'stopAllTimers' },
        { do: 'emit', outcome: { type: 'locked' } },
      ];
    case 'locking':
      return waitForClosing(CLOSING_MS);
    case 'unlocked':
      // After the command, "unlocked" means that the rider has not pushed the lever yet, or let go of it too
      // early. Before the command, it is only the old state.
      return wasToldToClose(state) ? waitForClosing(WAIT_FOR_RIDER_MS) : [state];
    case 'unlocking':
    case 'unknown':
      return [state];
  }
}

function wasToldToClose(state: RingLockState) {
  if (state.phase === 'closing') return true;
  const command = state.phase === 'connecting' ? state.command : undefined;
  return command?.phase === 'working' && command.waitsFor === 'lock';
}

const waitForClosing = (ms: number): Transition => [
  { phase: 'closing' },
  { do: 'stopAllTimers' },
  { do: 'startTimer', timer: 'closing', ms },
];

const notClosed: Transition = [
  { phase: 'failed', wasSent: true },
  { do: 'disconnect' },
  { do: 'emit', outcome: { type: 'notClosed' } },
];
