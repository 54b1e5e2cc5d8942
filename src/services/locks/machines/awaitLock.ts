import type { LockCall, LockMachine, LockTurn } from '../lockMachine';
import type { LockState } from '../lockState';

export type AwaitLockOutcome = { type: 'done' } | { type: 'checkFailed'; error: unknown };

type Options = {
  until: LockState[];
  /** What the lock said last, if it is known. */
  known?: LockState;
  /** Asks the lock for its state, once or again and again. Others speak up by themselves. */
  check?: LockCall;
  everyMs?: number;
  whenDone: 'disconnect' | 'disconnectLater' | 'stayConnected';
};

/** Waits until the rider has moved a lock by hand. */
export function awaitLock({
  until,
  known = 'unknown',
  check,
  everyMs,
  whenDone,
}: Options): LockMachine<'waiting' | 'done', AwaitLockOutcome> {
  type Turn = LockTurn<'waiting' | 'done', AwaitLockOutcome>;

  const done: Turn = [
    'done',
    { do: 'stopWaiting' },
    ...(whenDone === 'stayConnected' ? [] : [{ do: whenDone }]),
    { do: 'tell', outcome: { type: 'done' } },
  ];
  const send = check ? [{ do: 'check', call: check } as const] : [];
  const pause = everyMs ? [{ do: 'wait', timer: 'check', ms: everyMs } as const] : [];

  return {
    start: until.includes(known) ? done : ['waiting', ...(everyMs ? pause : send)],

    next(state, news) {
      if (state === 'done') return [state];
      if (news.type === 'report' && until.includes(news.state)) return done;
      if (news.type === 'timeUp') return [state, ...send, ...pause];
      if (news.type === 'refused') {
        return [state, { do: 'tell', outcome: { type: 'checkFailed', error: news.error } }];
      }
      return [state];
    },
  };
}
