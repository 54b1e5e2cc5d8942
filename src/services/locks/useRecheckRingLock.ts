import { useEffect } from 'react';

import { onReturnToApp } from '@/services/app-state';

import { LockModule } from './LockModule';

/** After a phone wakes up, wait for its overdue timers: one of them may disconnect the lock. */
const DELAY_MS = 500;

/** Asks a ring lock for its state on each return to the app: a sleeping phone misses the lock's reports. */
export function useRecheckRingLock(isNeeded: boolean, vendorId: string | null) {
  useEffect(() => {
    if (!isNeeded) return;
    let timer: ReturnType<typeof setTimeout>;
    const stopListening = onReturnToApp(() => {
      timer = setTimeout(() => {
        LockModule.connectAndGetState(vendorId ?? '', '', '', true).catch(() => {});
      }, DELAY_MS);
    });
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, [isNeeded, vendorId]);
}
