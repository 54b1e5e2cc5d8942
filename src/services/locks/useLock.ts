import { useEffect, useRef, useState } from 'react';

import { useProcedureClient } from '@/services/procedures';

import { fetchLockKeys, type KeyedHardware } from './fetchLockKeys';
import type { LockMachine } from './lockMachine';
import { runLockMachine } from './runLockMachine';

/**
 * One lock's work at a time for a screen, and never longer than the screen is there.
 *
 * ```ts
 * const unlocking = useLock<Opening>();
 * unlocking.run(openLock({ call: boardCall(mac, user), … }), outcome => …);
 * <LockIconButton busy={unlocking.state?.phase === 'opening'} … />
 * ```
 */
export function useLock<State>() {
  const client = useProcedureClient();
  const [state, setState] = useState<State>();
  const current = useRef<{ stop(): void }>(undefined);

  useEffect(() => () => current.current?.stop(), []);

  return {
    /** Undefined while nothing was run yet, or after `stop`. */
    state,

    /** Ends what ran before. `hardware` is for machines that ask for keys. */
    run<Outcome>(
      machine: LockMachine<State, Outcome>,
      onOutcome: (outcome: Outcome) => void,
      hardware?: KeyedHardware,
    ) {
      current.current?.stop();
      current.current = runLockMachine(machine, {
        fetchKeys: hardware && (() => fetchLockKeys(client, hardware)),
        onOutcome,
        onState: setState,
      });
    },

    stop() {
      current.current?.stop();
      setState(undefined);
    },
  };
}
