import { keyCall } from '../lockCalls';
import type { LockMachine, LockTurn } from '../lockMachine';
import type { LockState } from '../lockState';
import { commandLock, type LockOutcome, type LockWork } from './commandLock';

export type RingLock =
  | { phase: 'connecting'; work: LockWork }
  /** The lock waits for the rider to push the lever down. */
  | { phase: 'closing' }
  | { phase: 'locked' }
  | { phase: 'failed' };

export type RingLockOutcome =
  | { type: 'locked' }
  | { type: 'notClosed' }
  /** On the way to the lock. */
  | LockOutcome;

const ATTEMPT_MS = 20_000;
const CLOSING_MS = 15_000;
/** The rider may have things to take off the bike first. */
const PATIENCE_MS = 120_000;

type Turn = LockTurn<RingLock, RingLockOutcome>;

/** Closes a ring lock together with the rider: the phone frees it, the rider pushes the lever. */
export function closeRingLock(
  vendorId: string | null | undefined,
  attempts = 4,
): LockMachine<RingLock, RingLockOutcome> {
  const connect = commandLock({
    call: keys => keyCall('lock', vendorId, keys),
    keys: 'fresh',
    // Any word from the lock ends the attempts; it is heard here.
    until: [],
    attempts,
    attemptMs: ATTEMPT_MS,
    pauseAfterRefusalMs: ATTEMPT_MS,
    insistsOnBluetooth: true,
    whenSilent: 'disconnectAtTheEnd',
    whenDone: 'stayConnected',
  });

  const connecting = ([work, ...orders]: LockTurn<LockWork, RingLockOutcome>): Turn => [
    work.phase === 'failed' ? { phase: 'failed' } : { phase: 'connecting', work },
    ...orders,
  ];
  const locked: Turn = [
    { phase: 'locked' },
    { do: 'stopWaiting' },
    { do: 'tell', outcome: { type: 'locked' } },
  ];
  const closingWithin = (ms: number): Turn => [
    { phase: 'closing' },
    { do: 'stopWaiting' },
    { do: 'wait', timer: 'closing', ms },
  ];

  return {
    start: connecting(connect.start),

    next(state, news) {
      if (state.phase === 'locked') return [state];
      if (news.type === 'report') {
        if (isLocked(news.state)) return locked;
        if (news.state === 'locking') return closingWithin(CLOSING_MS);
        // It answers, but the rider has yet to act, or has let go too early.
        if (news.state === 'unlocked' && isTold(state)) return closingWithin(PATIENCE_MS);
      }
      if (news.type === 'timeUp' && news.timer === 'closing') {
        return [
          { phase: 'failed' },
          { do: 'disconnect' },
          { do: 'tell', outcome: { type: 'notClosed' } },
        ];
      }
      return state.phase === 'connecting' ? connecting(connect.next(state.work, news)) : [state];
    },
  };
}

/** Before that, a lock that is open only tells that the rider has opened it. */
function isTold(state: RingLock) {
  if (state.phase !== 'connecting') return state.phase === 'closing';
  return state.work.phase === 'working' && state.work.at === 'lock';
}

function isLocked(state: LockState) {
  return state === 'locked' || state === 'locked_with_plugin_locked';
}
