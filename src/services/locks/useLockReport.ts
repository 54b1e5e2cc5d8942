import { useEffect, useEffectEvent } from 'react';

import { LockModule } from './LockModule';
import { type LockState, parseLockState } from './lockState';

/**
 * Calls `onReport` with each state that a lock reports while the caller's screen is in front. Reports do not
 * name their lock: while another screen is in front, they may be about that screen's unit.
 */
export function useLockReport(isInFront: boolean, onReport: (state: LockState) => void) {
  const report = useEffectEvent(onReport);

  useEffect(() => {
    if (!isInFront) return;
    const subscription = LockModule.addListener('onLockStateChange', ({ value }) =>
      report(parseLockState(value)),
    );
    return () => subscription.remove();
  }, [isInFront]);
}
