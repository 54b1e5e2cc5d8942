import type { LockCall, LockMachine, LockTransition } from '../lockMachine';
import type { LockState } from '../lockState';

export type AwaitLockOutcome = { type: 'done' } | { type: 'checkFailed'; error: unknown };

type Options = {
  until: LockState[];
  /** The state that the lock reported last, if any. */
  known?: LockState;
  /** Asks the lock for its state. Not needed for locks that report by themselves. */
  check?: LockCall;
  /** How often to check. Without it, the only check comes at the start. */
  everyMs?: number;
  whenDone: 'disconnect' | 'disconnectLater' | 'stayConnected';
};

/** Waits until the rider has opened or closed a lock by hand. */
export function awaitLockMachine({
  until,
  known = 'unknown',
  check,
  everyMs,
  whenDone,
}: Options): LockMachine<'waiting' | 'done', AwaitLockOutcome> {
  type Transition = LockTransition<'waiting' | 'done', AwaitLockOutcome>;

  const done: Transition = [
    'done',
    { do: 'stopAllTimers' },
    whenDone !== 'stayConnected' && { do: whenDone },
    { do: 'emit', outcome: { type: 'done' } },
  ];
  const checkNow = check && ({ do: 'check', call: check } as const);
  const checkLater = everyMs
    ? ({ do: 'startTimer', timer: 'check', ms: everyMs } as const)
    : undefined;

  return {
    start: until.includes(known) ? done : ['waiting', checkLater ?? checkNow],

    next(state, event) {
      if (state === 'done') return [state];
      if (event.type === 'report' && until.includes(event.state)) return done;
      if (event.type === 'timeUp') return [state, checkNow, checkLater];
      if (event.type === 'requestFailed') {
        return [state, { do: 'emit', outcome: { type: 'checkFailed', error: event.error } }];
      }
      return [state];
    },
  };
}
