import { useEffect, useState } from 'react';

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
