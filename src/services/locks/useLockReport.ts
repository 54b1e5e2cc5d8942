import { useEffect, useEffectEvent } from 'react';

import { LockModule } from './LockModule';
import { type LockState, parseLockState } from './lockState';

/**
 * Hears what locks say while the caller's screen is in front. They never say which lock they are, and
 * under another screen it may be another unit's.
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
