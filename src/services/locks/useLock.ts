import { useEffect, useRef, useState } from 'react';

import type { LockMachine } from './lockMachine';
import { runLockMachine, type LockRunOptions } from './runLockMachine';

/**
 * One lock's work at a time for a screen, and never longer than the screen is there.
 *
 * ```ts
 * const unlocking = useLock<LockWork>();
 * const plan = { call: () => boardCall(mac, user), attemptMs: 45_000, … };
 * unlocking.run(commandLock(plan), { onOutcome: outcome => … });
 * <LockIconButton isLoading={unlocking.state?.phase === 'working'} … />
 * ```
 */
export function useLock<State>() {
  const [state, setState] = useState<State>();
  const current = useRef<{ stop(): void }>(undefined);

  useEffect(() => () => current.current?.stop(), []);

  return {
    /** Undefined while nothing was run yet, and after `stop`. */
    state,

    /** Ends what ran before. */
    run<Outcome>(
      machine: LockMachine<State, Outcome>,
      options: Omit<LockRunOptions<State, Outcome>, 'onState'>,
    ) {
      current.current?.stop();
      current.current = runLockMachine(machine, { ...options, onState: setState });
    },

    stop() {
      current.current?.stop();
      setState(undefined);
    },
  };
}
