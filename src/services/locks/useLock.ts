import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useMarkLockInUse } from './lockInUse';
import {
  commandLockMachine,
  type LockCommandState,
  type LockOutcome,
  type LockPlan,
} from './machines/commandLockMachine';
import { runLockMachine, type LockRunOptions } from './runLockMachine';

/**
 * Runs one lock command at a time, and stops it when the screen loses focus: a bike that is being
 * returned must not open again.
 */
export function useLock() {
  const [state, setState] = useState<LockCommandState>();
  const running = useRef<{ stop(): void }>(undefined);

  function stop() {
    running.current?.stop();
    setState(undefined);
  }
  const stopOnBlur = useEffectEvent(stop);
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  useMarkLockInUse(isFocused);
  useEffect(() => (isFocused ? () => stopOnBlur() : undefined), [isFocused]);

  return {
    isBusy: state?.phase === 'working',

    run(plan: LockPlan, options: Omit<LockRunOptions<LockCommandState, LockOutcome>, 'onState'>) {
      if (!navigation.isFocused()) return;
      running.current?.stop();
      running.current = runLockMachine(commandLockMachine(plan), { ...options, onState: setState });
    },

    stop,
  };
}
