import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { LockMachine } from './lockMachine';
import { runLockMachine, type LockRunOptions } from './runLockMachine';
import { useLockInHand } from './useLockInHand';

/**
 * One lock's work at a time for a screen, and never longer than the rider sees that screen: a bike
 * that is being returned must not open again.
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

  function stop() {
    current.current?.stop();
    setState(undefined);
  }
  const stopUnseen = useEffectEvent(stop);
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  useLockInHand(isFocused);
  useEffect(() => (isFocused ? () => stopUnseen() : undefined), [isFocused]);

  return {
    /** Undefined while nothing was run yet, and after `stop`. */
    state,

    /** Ends what ran before. Does nothing for a screen that the rider has left meanwhile. */
    run<Outcome>(
      machine: LockMachine<State, Outcome>,
      options: Omit<LockRunOptions<State, Outcome>, 'onState'>,
    ) {
      if (!navigation.isFocused()) return;
      current.current?.stop();
      current.current = runLockMachine(machine, { ...options, onState: setState });
    },

    stop,
  };
}
