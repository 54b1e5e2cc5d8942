import { useEffect } from 'react';

let holders = 0;
const listeners = new Set<(isInHand: boolean) => void>();

function count(more: 1 | -1) {
  const before = holders > 0;
  holders += more;
  const isInHand = holders > 0;
  if (isInHand !== before) listeners.forEach(tell => tell(isInHand));
}

/**
 * For a screen in front that works with a lock. The phone talks to one at a time, and none of them
 * says which it is: so what goes on under that screen leaves its own lock alone.
 */
export function useLockInHand(isInHand: boolean) {
  useEffect(() => {
    if (!isInHand) return;
    count(1);
    return () => count(-1);
  }, [isInHand]);
}

/** Tells at once, and then whenever it changes, whether the rider works with another lock. */
export function watchLockInHand(listener: (isInHand: boolean) => void) {
  listeners.add(listener);
  listener(holders > 0);
  return () => void listeners.delete(listener);
}
