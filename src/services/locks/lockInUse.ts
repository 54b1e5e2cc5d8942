import { useEffect } from 'react';

const screens = new Set<{ unitId?: string }>();
const listeners = new Set<() => void>();

/**
 * Marks a lock as in use by the screen in front. The phone can talk to one lock at a time: a unit that is
 * being unlocked in the background waits, unless `unitId` is its own id.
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

/** Calls the listener at once and after each change: whether another lock than this unit's is in use. */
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
