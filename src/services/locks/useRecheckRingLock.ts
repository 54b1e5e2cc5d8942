import { useEffect } from 'react';

import { onReturnToApp } from '@/services/app-state';

import { LockModule } from './LockModule';

/** Timers that ran out while the phone slept fire first, and may disconnect the lock: ask it after them. */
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
