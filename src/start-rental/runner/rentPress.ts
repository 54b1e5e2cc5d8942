import { useEffect, useState } from 'react';

/** A phone may fall asleep after the press, and wake up when its rider is far from the unit. */
const LONGEST_START_MS = 120_000;

/** Whether a rider who pressed "Rent" at that time still waits for the unit. */
export const isStillWaiting = (pressedAt: number) => Date.now() - pressedAt < LONGEST_START_MS;

let isFresh = false;

export function noteRentPress() {
  isFresh = true;
}

/**
 * Whether the rider has just pressed "Rent". An address that is opened again, as after a reload,
 * must not rent again.
 */
export function useRentPress() {
  const [isPressed] = useState(() => isFresh);
  useEffect(() => {
    isFresh = false;
  }, []);
  return isPressed;
}
