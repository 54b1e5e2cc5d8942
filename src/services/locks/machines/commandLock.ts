import type { BluetoothKeys } from '@/services/records';

import type { LockCall, LockMachine, LockOrder, LockTurn } from '../lockMachine';
import type { LockState } from '../lockState';

export type LockPlan = {
  call: (keys: BluetoothKeys) => LockCall;
  /** The reports that mean success. */
  until: LockState[];
  /** Those given serve all attempts; "fresh" ones are fetched for each. */
  keys?: BluetoothKeys | 'fresh';
  /** Sends the command again with every other report: some padlocks need it. */
  repeats?: boolean;

  /** One, unless said otherwise. */
  attempts?: number;
  /** For each attempt, from the moment its command is sent. */
  attemptMs?: number;
  pauseMs?: number;
  /** The pause after an attempt that failed before its time was up. */
  pauseAfterRefusalMs?: number;
  totalMs?: number;
  /** Refused Bluetooth ends the work, unless it should be asked for again. */
  insistsOnBluetooth?: boolean;

  /** When the time of an attempt is up. */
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

export type LockWork =
  | {
      phase: 'working';
      at: 'bluetooth' | 'keys' | 'lock' | 'pause';
      attempt: number;
      wasSent: boolean;
    }
  | { phase: 'failed'; wasSent: boolean }
  | { phase: 'done' };

export type LockFailure = {
  why:
    | 'noBluetooth'
    /** The request for keys failed, or was answered with none. */
    | 'noKeys'
    /** The phone did not take the command. */
    | 'refused'
    /** The phone gave up looking for the lock. */
    | 'notFound'
    /** No word from the lock, in one attempt or in all the time there is. */
    | 'silent'
    | 'outOfTime';
  error?: unknown;
};

export type LockOutcome =
  | { type: 'done'; state: LockState }
  | { type: 'retrying'; attempt: number }
  | ({ type: 'failed'; attempt: number; isLast: boolean } & LockFailure);

type Turn = LockTurn<LockWork, LockOutcome>;
type Working = Extract<LockWork, { phase: 'working' }>;

/**
 * Sends a command until the lock reports what was wanted, or until all attempts are used up. A
 * lock that does it after all, later than the rider was told, has done it.
 */
export function commandLock(plan: LockPlan): LockMachine<LockWork, LockOutcome> {
  const { attempts = 1, keys = {}, pauseMs = 0, whenSilent = 'disconnect' } = plan;
  const attemptTime = timer('attempt', plan.attemptMs);

  function begin(attempt: number, wasSent: boolean): Turn {
    const retrying = { do: 'tell', outcome: { type: 'retrying', attempt } } as const;
    return [
      { phase: 'working', at: 'bluetooth', attempt, wasSent },
      ...(attempt > 1 ? [retrying] : []),
      { do: 'askForBluetooth' },
    ];
  }

  // The phone may never say what became of a command, so the time runs from here.
  function send(state: Working, withKeys: BluetoothKeys): Turn {
    const call = plan.call(withKeys);
    return [{ ...state, at: 'lock', wasSent: true }, ...attemptTime, { do: 'send', call }];
  }

  function fail(state: Working, failure: LockFailure): Turn {
    const { attempt, wasSent } = state;
    const { why } = failure;
    const isLast =
      attempt >= attempts ||
      why === 'outOfTime' ||
      (why === 'noBluetooth' && !plan.insistsOnBluetooth);
    const isSilent = why === 'silent' || why === 'outOfTime';
    const disconnects =
      whenSilent === 'disconnect' || (whenSilent === 'disconnectAtTheEnd' && isLast);
    const orders: LockOrder<LockOutcome>[] = [
      ...(isSilent && disconnects ? [{ do: 'disconnect' } as const] : []),
      { do: 'tell', outcome: { type: 'failed', attempt, isLast, ...failure } },
    ];
    if (isLast) return [{ phase: 'failed', wasSent }, { do: 'stopWaiting' }, ...orders];

    const ms = isSilent ? pauseMs : (plan.pauseAfterRefusalMs ?? pauseMs);
    const pause = { do: 'wait', timer: 'pause', ms } as const;
    return [{ ...state, at: 'pause' }, { do: 'stopWaiting', timer: 'attempt' }, ...orders, pause];
  }

  return {
    start: begin(1, false),

    next(state, news) {
      if (state.phase === 'done') return [state];
      if (news.type === 'report' && state.wasSent && plan.until.includes(news.state)) {
        return [
          { phase: 'done' },
          { do: 'stopWaiting' },
          ...(plan.whenDone === 'stayConnected' ? [] : [{ do: plan.whenDone }]),
          { do: 'tell', outcome: { type: 'done', state: news.state } },
        ];
      }
      if (state.phase === 'failed') return [state];

      switch (news.type) {
        case 'bluetooth': {
          if (!news.isReady) return fail(state, { why: 'noBluetooth' });
          const [next, ...orders]: Turn =
            keys === 'fresh'
              ? [{ ...state, at: 'keys' }, ...attemptTime, { do: 'fetchKeys' }]
              : send(state, keys);
          const totalTime = state.attempt === 1 ? timer('total', plan.totalMs) : [];
          return [next, ...totalTime, ...orders];
        }
        case 'keys':
          return news.keys ? send(state, news.keys) : fail(state, { why: 'noKeys' });
        case 'refused':
          return fail(state, {
            why: state.at === 'keys' ? 'noKeys' : 'refused',
            error: news.error,
          });
        case 'lockNotFound':
          return attempts === 1 && state.at === 'lock' ? fail(state, { why: 'notFound' }) : [state];
        case 'report':
          // Its time runs on: one that answers each time may still never open.
          return plan.repeats && state.at === 'lock' && keys !== 'fresh'
            ? [state, { do: 'send', call: plan.call(keys) }]
            : [state];
        case 'timeUp':
          if (news.timer === 'pause') return begin(state.attempt + 1, state.wasSent);
          return fail(state, { why: news.timer === 'total' ? 'outOfTime' : 'silent' });
      }
    },
  };
}

function timer(name: string, ms: number | undefined) {
  return ms ? [{ do: 'wait', timer: name, ms } as const] : [];
}
