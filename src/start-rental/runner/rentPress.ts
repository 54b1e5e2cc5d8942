import { useEffect, useState } from 'react';

/** If the phone sleeps for longer than this after the press, the rider may have left the unit. */
const LONGEST_START_MS = 120_000;

/** Whether a rider who pressed "Rent" at `pressedAt` is likely to be still beside the unit. */
export const isRiderStillWaiting = (pressedAt: number) => Date.now() - pressedAt < LONGEST_START_MS;

let isPressNew = false;

export function noteRentPress() {
  isPressNew = true;
}

/** Whether a press on "Rent" opened this screen. If a reload did, the screen must not rent again. */
export function useWasRentPressed() {
  const [wasPressed] = useState(() => isPressNew);
  useEffect(() => {
    isPressNew = false;
  }, []);
  return wasPressed;
}
