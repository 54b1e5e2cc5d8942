import { useEffect, useEffectEvent } from 'react';

import { LockModule } from './LockModule';
import type { LockEvent, LockReport } from './LockModule.types';

/** Listens for as long as the screen is there. Every listener hears every lock. */
export function useLockEvent(event: LockEvent, onReport: (report: LockReport) => void) {
  const report = useEffectEvent(onReport);

  useEffect(() => {
    const subscription = LockModule.addListener(event, lockReport => report(lockReport));
    return () => subscription.remove();
  }, [event]);
}
