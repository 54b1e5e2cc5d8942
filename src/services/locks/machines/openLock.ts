import type { LockCall, LockMachine, LockOrder, LockTurn } from '../lockMachine';

export type Opening = {
  phase: 'askingForBluetooth' | 'opening' | 'open' | 'failed' | 'noBluetooth';
};

export type OpeningOutcome =
  | { type: 'open' }
  | { type: 'noBluetooth' }
  /** The phone did not take the command. */
  | { type: 'refused'; error: unknown; afterMs: number }
  /** The phone gave up looking for the lock. */
  | { type: 'notFound' }
  | { type: 'timeUp' };

type Options = {
  call: LockCall;
  longestWaitMs?: number;
  /** Padlocks take the command anew with each report until they open. */
  repeats?: boolean;
  /** What becomes of the connection once the lock is open. */
  afterwards: 'disconnectLater' | 'disconnect' | 'stayConnected';
};

/**
 * Opens a lock with one command. A lock that opens after all, later than the rider was told, is
 * open too.
 */
export function openLock({
  call,
  longestWaitMs,
  repeats,
  afterwards,
}: Options): LockMachine<Opening, OpeningOutcome> {
  return {
    start: [{ phase: 'askingForBluetooth' }, { do: 'askForBluetooth' }],

    next(state, news) {
      const wasSent = state.phase === 'opening' || state.phase === 'failed';

      if (news.type === 'report' && news.state === 'unlocked' && wasSent) {
        return [
          { phase: 'open' },
          { do: 'stopWaiting' },
          ...(afterwards === 'stayConnected' ? [] : [{ do: afterwards }]),
          { do: 'tell', outcome: { type: 'open' } },
        ];
      }
      if (state.phase === 'askingForBluetooth' && news.type === 'bluetooth') {
        if (!news.isReady) {
          return [{ phase: 'noBluetooth' }, { do: 'tell', outcome: { type: 'noBluetooth' } }];
        }
        // The command itself may never be answered, so the time runs from here.
        return [
          { phase: 'opening' },
          ...(longestWaitMs ? [{ do: 'wait', timer: 'opening', ms: longestWaitMs } as const] : []),
          { do: 'send', call },
        ];
      }
      if (state.phase !== 'opening') return [state];

      if (news.type === 'report' && repeats) return [state, { do: 'send', call }];
      if (news.type === 'refused') return failed(news);
      if (news.type === 'lockNotFound') return failed({ type: 'notFound' });
      if (news.type === 'timeUp') return failed({ type: 'timeUp' }, { do: 'disconnect' });
      return [state];
    },
  };
}

function failed(
  outcome: OpeningOutcome,
  ...orders: LockOrder<OpeningOutcome>[]
): LockTurn<Opening, OpeningOutcome> {
  return [{ phase: 'failed' }, { do: 'stopWaiting' }, ...orders, { do: 'tell', outcome }];
}
