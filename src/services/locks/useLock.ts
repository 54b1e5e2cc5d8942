import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  commandLock,
  type LockOutcome,
  type LockPlan,
  type LockWork,
} from './machines/commandLock';
import { runLockMachine, type LockRunOptions } from './runLockMachine';
import { useLockInHand } from './useLockInHand';

/**
 * One lock's work at a time for a screen, and never longer than the rider sees that screen: a bike
 * that is being returned must not open again.
 *
 * ```ts
 * const lock = useLock();
 * const plan = { call: () => boardCall(mac, user), attemptMs: 45_000, … };
 * lock.run(plan, { onOutcome: outcome => … });
 * <LockIconButton isLoading={lock.isBusy} … />
 * ```
 */
export function useLock() {
  const [work, setWork] = useState<LockWork>();
  const current = useRef<{ stop(): void }>(undefined);

  function stop() {
    current.current?.stop();
    setWork(undefined);
  }
  const stopUnseen = useEffectEvent(stop);
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  useLockInHand(isFocused);
  useEffect(() => (isFocused ? () => stopUnseen() : undefined), [isFocused]);

  return {
    isBusy: work?.phase === 'working',

    /** Ends what ran before. Does nothing for a screen that the rider has left meanwhile. */
    run(plan: LockPlan, options: Omit<LockRunOptions<LockWork, LockOutcome>, 'onState'>) {
      if (!navigation.isFocused()) return;
      current.current?.stop();
      current.current = runLockMachine(commandLock(plan), { ...options, onState: setWork });
    },

    stop,
  };
}
