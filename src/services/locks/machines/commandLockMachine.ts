import type { BluetoothKeys } from '@/services/records';

import type { LockCall, LockMachine, LockTransition } from '../lockMachine';
import type { LockState } from '../lockState';

export type LockPlan = {
  call: (keys: BluetoothKeys) => LockCall;
  /** The command has succeeded once the lock reports one of these states. */
  until: LockState[];
  /** The keys for all attempts, or "fresh" to fetch new ones for each attempt. */
  keys?: BluetoothKeys | 'fresh';
  /** Sends the command again after every report that is not in `until`: some padlocks need it. */
  repeats?: boolean;

  /** Default: 1. */
  attempts?: number;
  /** The time limit in each attempt: first for fetching the keys, then again for the lock. */
  attemptMs?: number;
  pauseMs?: number;
  /** The pause after an attempt that failed before its time was up. */
  pauseAfterRefusalMs?: number;
  /** For all attempts together, from the moment when Bluetooth is on. */
  totalMs?: number;
  /** If Bluetooth is refused, the next attempt asks again. By default, the refusal is final. */
  asksForBluetoothAgain?: boolean;

  /** What to do when the time for an attempt is up. Default: "disconnect". */
  whenSilent?: 'disconnect' | 'disconnectAtTheEnd' | 'stayConnected';
  whenDone: 'disconnect' | 'disconnectLater' | 'stayConnected';
};

/** For locks that often miss a command. */
export const severalAttempts = {
  attempts: 3,
  attemptMs: 15_000,
  pauseMs: 2_000,
  totalMs: 50_000,
} satisfies Partial<LockPlan>;

export type LockCommandState =
  | {
      phase: 'working';
      waitsFor: 'bluetooth' | 'keys' | 'lock' | 'pause';
      attempt: number;
      /** Whether any attempt so far has sent the command. */
      wasSent: boolean;
    }
  | { phase: 'failed'; wasSent: boolean }
  | { phase: 'done' };

export type LockFailure = {
  why:
    | 'noBluetooth'
    /** The request for keys failed, or the server had none. */
    | 'noKeys'
    /** The phone did not take the command. */
    | 'refused'
    | 'notFound'
    /** `attemptMs` have passed. */
    | 'silent'
    /** `totalMs` have passed. */
    | 'outOfTime';
  error?: unknown;
};

export type LockOutcome =
  | { type: 'done'; state: LockState }
  | { type: 'retrying'; attempt: number }
  | ({ type: 'failed'; attempt: number; isLast: boolean } & LockFailure);

type Transition = LockTransition<LockCommandState, LockOutcome>;
type Working = Extract<LockCommandState, { phase: 'working' }>;

/**
 * Tries a command until the lock reports a state of `plan.until`, or all attempts have failed. Each attempt
 * asks for Bluetooth, fetches keys if the plan wants fresh ones, sends the command and waits for the lock.
 * Even after the last failure, a late report still counts as success.
 */
export function commandLockMachine(plan: LockPlan): LockMachine<LockCommandState, LockOutcome> {
  const { attempts = 1, keys = {}, whenSilent = 'disconnect' } = plan;
  const { pauseMs = 0, pauseAfterRefusalMs = pauseMs } = plan;
  const startAttemptTimer = startTimer('attempt', plan.attemptMs);

  function beginAttempt(attempt: number, wasSent: boolean): Transition {
    return [
      { phase: 'working', waitsFor: 'bluetooth', attempt, wasSent },
      attempt > 1 && { do: 'emit', outcome: { type: 'retrying', attempt } },
      { do: 'askForBluetooth' },
    ];
  }

  function continueWithBluetooth(state: Working): Transition {
    const [next, ...effects] = keys === 'fresh' ? fetchKeys(state) : sendCommand(state, keys);
    return [next, state.attempt === 1 && startTimer('total', plan.totalMs), ...effects];
  }

  function fetchKeys(state: Working): Transition {
    return [{ ...state, waitsFor: 'keys' }, startAttemptTimer, { do: 'fetchKeys' }];
  }

  function sendCommand(state: Working, withKeys: BluetoothKeys): Transition {
    return [
      { ...state, waitsFor: 'lock', wasSent: true },
      // Starts before the command, which the phone may never answer.
      startAttemptTimer,
      { do: 'send', call: plan.call(withKeys) },
    ];
  }

  /** Ends an attempt. Unless it was the last, the next one follows after a pause. */
  function fail(state: Working, failure: LockFailure): Transition {
    const { attempt, wasSent } = state;
    const { why } = failure;
    const isLast =
      attempt >= attempts ||
      why === 'outOfTime' ||
      (why === 'noBluetooth' && !plan.asksForBluetoothAgain);
    const isTimeUp = why === 'silent' || why === 'outOfTime';
    const mayDisconnect =
      whenSilent === 'disconnect' || (whenSilent === 'disconnectAtTheEnd' && isLast);

    const disconnect = isTimeUp && mayDisconnect && ({ do: 'disconnect' } as const);
    const outcome = { type: 'failed', attempt, isLast, ...failure } as const;
    const emitFailure = { do: 'emit', outcome } as const;
    if (isLast) {
      return [{ phase: 'failed', wasSent }, { do: 'stopAllTimers' }, disconnect, emitFailure];
    }
    return [
      { ...state, waitsFor: 'pause' },
      { do: 'stopTimer', timer: 'attempt' },
      disconnect,
      emitFailure,
      startTimer('pause', isTimeUp ? pauseMs : pauseAfterRefusalMs),
    ];
  }

  function succeed(state: LockState): Transition {
    return [
      { phase: 'done' },
      { do: 'stopAllTimers' },
      plan.whenDone !== 'stayConnected' && { do: plan.whenDone },
      { do: 'emit', outcome: { type: 'done', state } },
    ];
  }

  return {
    start: beginAttempt(1, false),

    next(state, event) {
      if (state.phase === 'done') return [state];
      if (event.type === 'report' && state.wasSent && plan.until.includes(event.state)) {
        return succeed(event.state);
      }
      if (state.phase === 'failed') return [state];

      switch (event.type) {
        case 'bluetooth':
          return event.isOn ? continueWithBluetooth(state) : fail(state, { why: 'noBluetooth' });
        case 'keys':
          return event.keys ? sendCommand(state, event.keys) : fail(state, { why: 'noKeys' });
        case 'requestFailed': {
          const why = state.waitsFor === 'keys' ? 'noKeys' : 'refused';
          return fail(state, { why, error: event.error });
        }
        case 'taken':
          // Connecting may have used up most of the attempt's time, so the lock now gets all of it again. Only
          // with `totalMs`: without that limit, a silent lock could keep the rider waiting twice as long.
          if (!plan.totalMs || state.waitsFor !== 'lock') return [state];
          return [state, startAttemptTimer];
        case 'lockNotFound':
          // With several attempts planned, this does not end the attempt: its timer does.
          if (attempts > 1 || state.waitsFor !== 'lock') return [state];
          return fail(state, { why: 'notFound' });
        case 'report':
          if (!plan.repeats || state.waitsFor !== 'lock' || keys === 'fresh') return [state];
          // The timer is not restarted: a lock may answer every command and still never open.
          return [state, { do: 'send', call: plan.call(keys) }];
        case 'timeUp':
          if (event.timer === 'pause') return beginAttempt(state.attempt + 1, state.wasSent);
          return fail(state, { why: event.timer === 'total' ? 'outOfTime' : 'silent' });
      }
    },
  };
}

function startTimer(timer: string, ms: number | undefined) {
  return ms === undefined ? undefined : ({ do: 'startTimer', timer, ms } as const);
}
