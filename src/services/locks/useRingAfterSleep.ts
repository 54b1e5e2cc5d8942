import { useEffect } from 'react';

import { onReturnToApp } from '@/services/app-state';

import { LockModule } from './LockModule';

/** Timers that ran out meanwhile come first: they may let go of the lock. */
const WAKING_MS = 500;

/** What a ring lock has said while the phone slept is lost. Where it matters, the lock is asked again. */
export function useRingAfterSleep(matters: boolean, vendorId: string | null) {
  useEffect(() => {
    if (!matters) return;
    let waking: ReturnType<typeof setTimeout>;
    const stopListening = onReturnToApp(() => {
      waking = setTimeout(() => {
        LockModule.connectAndGetState(vendorId ?? '', '', '', true).catch(() => {});
      }, WAKING_MS);
    });
    return () => {
      stopListening();
      clearTimeout(waking);
    };
  }, [matters, vendorId]);
}
