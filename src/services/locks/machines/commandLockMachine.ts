import type { BluetoothKeys } from '@/services/records';

import type { LockCall, LockMachine, LockTransition } from '../lockMachine';
import type { LockState } from '../lockState';

export type LockPlan = {
  call: (keys: BluetoothKeys) => LockCall;
  /** The reports that mean success. */
  until: LockState[];
  /** The keys for all attempts, or "fresh" to fetch new ones for each attempt. */
  keys?: BluetoothKeys | 'fresh';
  /** Sends the command again after every report that is not in `until`: some padlocks need it. */
  repeats?: boolean;

  /** Default: 1. */
  attempts?: number;
  /** In each attempt: how long fetching the keys may take, and after that the lock. */
  attemptMs?: number;
  pauseMs?: number;
  /** The pause after an attempt that failed before its time was up. */
  pauseAfterRefusalMs?: number;
  totalMs?: number;
  /** Asks for refused Bluetooth again in the next attempt. Otherwise the refusal is final. */
  asksForBluetoothAgain?: boolean;

  /** What to do when the time for an attempt is up. */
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
      /** In this attempt or an earlier one. */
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
    /** The phone gave up looking for the lock. */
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
 * Sends a command until the lock reports a state of `until`, or all attempts have failed. The command
 * still succeeds if that report comes after the failure.
 */
export function commandLockMachine(plan: LockPlan): LockMachine<LockCommandState, LockOutcome> {
  const { attempts = 1, keys = {}, pauseMs = 0, whenSilent = 'disconnect' } = plan;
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

  function fail(state: Working, failure: LockFailure): Transition {
    const { attempt, wasSent } = state;
    const { why } = failure;
    const isTimeUp = why === 'silent' || why === 'outOfTime';
    const isFinal = why === 'outOfTime' || (why === 'noBluetooth' && !plan.asksForBluetoothAgain);
    const isLast = isFinal || attempt >= attempts;

    const mayDisconnect =
      whenSilent === 'disconnect' || (whenSilent === 'disconnectAtTheEnd' && isLast);
    const disconnect = isTimeUp && mayDisconnect && ({ do: 'disconnect' } as const);
    const outcome = { type: 'failed', attempt, isLast, ...failure } as const;
    if (isLast) {
      return [
        { phase: 'failed', wasSent },
        { do: 'stopTimer' },
        disconnect,
        { do: 'emit', outcome },
      ];
    }
    return [
      { ...state, waitsFor: 'pause' },
      { do: 'stopTimer', timer: 'attempt' },
      disconnect,
      { do: 'emit', outcome },
      {
        do: 'startTimer',
        timer: 'pause',
        ms: isTimeUp ? pauseMs : (plan.pauseAfterRefusalMs ?? pauseMs),
      },
    ];
  }

  function succeed(state: LockState): Transition {
    return [
      { phase: 'done' },
      { do: 'stopTimer' },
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
          return event.isReady ? continueWithBluetooth(state) : fail(state, { why: 'noBluetooth' });
        case 'keys':
          return event.keys ? sendCommand(state, event.keys) : fail(state, { why: 'noKeys' });
        case 'refused': {
          const why = state.waitsFor === 'keys' ? 'noKeys' : 'refused';
          return fail(state, { why, error: event.error });
        }
        case 'lockNotFound':
          // Ends a single attempt only. With several, the next one starts when the timer ends.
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
  return ms ? ({ do: 'startTimer', timer, ms } as const) : undefined;
}
