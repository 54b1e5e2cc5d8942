import type { BluetoothKeys } from '@/services/records';

import type { LockCall, LockEffect, LockMachine, LockTransition } from '../lockMachine';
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

  function begin(attempt: number, wasSent: boolean): Transition {
    const retrying = { do: 'emit', outcome: { type: 'retrying', attempt } } as const;
    return [
      { phase: 'working', waitsFor: 'bluetooth', attempt, wasSent },
      ...(attempt > 1 ? [retrying] : []),
      { do: 'askForBluetooth' },
    ];
  }

  function send(state: Working, withKeys: BluetoothKeys): Transition {
    const call = plan.call(withKeys);
    // The timer starts first: the phone may never answer the command.
    return [
      { ...state, waitsFor: 'lock', wasSent: true },
      ...startAttemptTimer,
      { do: 'send', call },
    ];
  }

  function fail(state: Working, failure: LockFailure): Transition {
    const { attempt, wasSent } = state;
    const { why } = failure;
    const isLast =
      attempt >= attempts ||
      why === 'outOfTime' ||
      (why === 'noBluetooth' && !plan.asksForBluetoothAgain);
    const isSilent = why === 'silent' || why === 'outOfTime';
    const disconnects =
      whenSilent === 'disconnect' || (whenSilent === 'disconnectAtTheEnd' && isLast);
    const effects: LockEffect<LockOutcome>[] = [
      ...(isSilent && disconnects ? [{ do: 'disconnect' } as const] : []),
      { do: 'emit', outcome: { type: 'failed', attempt, isLast, ...failure } },
    ];
    if (isLast) return [{ phase: 'failed', wasSent }, { do: 'stopTimer' }, ...effects];

    const ms = isSilent ? pauseMs : (plan.pauseAfterRefusalMs ?? pauseMs);
    const pause = { do: 'startTimer', timer: 'pause', ms } as const;
    return [
      { ...state, waitsFor: 'pause' },
      { do: 'stopTimer', timer: 'attempt' },
      ...effects,
      pause,
    ];
  }

  return {
    start: begin(1, false),

    next(state, event) {
      if (state.phase === 'done') return [state];
      if (event.type === 'report' && state.wasSent && plan.until.includes(event.state)) {
        return [
          { phase: 'done' },
          { do: 'stopTimer' },
          ...(plan.whenDone === 'stayConnected' ? [] : [{ do: plan.whenDone }]),
          { do: 'emit', outcome: { type: 'done', state: event.state } },
        ];
      }
      if (state.phase === 'failed') return [state];

      switch (event.type) {
        case 'bluetooth': {
          if (!event.isReady) return fail(state, { why: 'noBluetooth' });
          const [next, ...effects]: Transition =
            keys === 'fresh'
              ? [{ ...state, waitsFor: 'keys' }, ...startAttemptTimer, { do: 'fetchKeys' }]
              : send(state, keys);
          const startTotalTimer = state.attempt === 1 ? startTimer('total', plan.totalMs) : [];
          return [next, ...startTotalTimer, ...effects];
        }
        case 'keys':
          return event.keys ? send(state, event.keys) : fail(state, { why: 'noKeys' });
        case 'refused':
          return fail(state, {
            why: state.waitsFor === 'keys' ? 'noKeys' : 'refused',
            error: event.error,
          });
        case 'lockNotFound':
          return attempts === 1 && state.waitsFor === 'lock'
            ? fail(state, { why: 'notFound' })
            : [state];
        case 'report':
          // The timer is not restarted: a lock may answer every command and still never open.
          return plan.repeats && state.waitsFor === 'lock' && keys !== 'fresh'
            ? [state, { do: 'send', call: plan.call(keys) }]
            : [state];
        case 'timeUp':
          if (event.timer === 'pause') return begin(state.attempt + 1, state.wasSent);
          return fail(state, { why: event.timer === 'total' ? 'outOfTime' : 'silent' });
      }
    },
  };
}

function startTimer(name: string, ms: number | undefined) {
  return ms ? [{ do: 'startTimer', timer: name, ms } as const] : [];
}
