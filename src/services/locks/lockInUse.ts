import { useEffect } from 'react';

const screens = new Set<{ unitId?: string }>();
const listeners = new Set<() => void>();

/**
 * While `isInUse`, the screen uses a lock. The phone can talk to one lock at a time, so units that are being
 * unlocked in the background wait, except the unit `unitId`.
 */
export function useMarkLockInUse(isInUse: boolean, unitId?: string) {
  useEffect(() => {
    if (!isInUse) return;
    const screen = { unitId };
    screens.add(screen);
    listeners.forEach(update => update());
    return () => {
      screens.delete(screen);
      listeners.forEach(update => update());
    };
  }, [isInUse, unitId]);
}

/** Tells the listener, now and after each change, whether a lock of another unit is in use. */
export function watchOtherLockInUse(unitId: string, listener: (isInUse: boolean) => void) {
  let wasInUse: boolean | undefined;
  function update() {
    const isInUse = [...screens].some(screen => screen.unitId !== unitId);
    if (isInUse === wasInUse) return;
    wasInUse = isInUse;
    listener(isInUse);
  }
  listeners.add(update);
  update();
  return () => void listeners.delete(update);
}
