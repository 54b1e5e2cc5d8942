import { useEffect } from 'react';

const holders = new Set<{ unitId?: string }>();
const listeners = new Set<() => void>();

/**
 * For a screen in front that works with a lock. The phone talks to one at a time, and none of them
 * says which it is: so what goes on under that screen leaves its own lock alone. A start names its
 * unit, and does not wait for itself.
 */
export function useLockInHand(isInHand: boolean, unitId?: string) {
  useEffect(() => {
    if (!isInHand) return;
    const holder = { unitId };
    holders.add(holder);
    listeners.forEach(tell => tell());
    return () => {
      holders.delete(holder);
      listeners.forEach(tell => tell());
    };
  }, [isInHand, unitId]);
}

/** Tells this unit's start at once, and then whenever it changes, whether another lock is in hand. */
export function watchLockInHand(unitId: string, listener: (isInHand: boolean) => void) {
  let wasInHand: boolean | undefined;
  function tell() {
    const isInHand = [...holders].some(holder => holder.unitId !== unitId);
    if (isInHand !== wasInHand) listener((wasInHand = isInHand));
  }
  listeners.add(tell);
  tell();
  return () => void listeners.delete(tell);
}
