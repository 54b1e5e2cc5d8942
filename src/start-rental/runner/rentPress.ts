import { useEffect, useState } from 'react';

/** A phone may fall asleep after the press, and wake up when its rider is far from the unit. */
const LONGEST_START_MS = 120_000;

/** Whether a rider who pressed "Rent" at `pressedAt` is likely to be still beside the unit. */
export const isRiderStillWaiting = (pressedAt: number) => Date.now() - pressedAt < LONGEST_START_MS;

let isPressNew = false;

export function noteRentPress() {
  isPressNew = true;
}

/**
 * Whether a press on "Rent" has opened this screen. A reload opens the same address without one, and
 * must not rent again.
 */
export function useWasRentPressed() {
  const [wasPressed] = useState(() => isPressNew);
  useEffect(() => {
    isPressNew = false;
  }, []);
  return wasPressed;
}
