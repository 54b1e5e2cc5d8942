import type { LockStep, LockStepProps } from './lockStep.types';

/** No lock is asked yet: riders confirm their lock steps by hand. */
export function useLockStep(_step: LockStepProps): LockStep {
  return { isLocking: false, letGo() {}, permissionModal: null };
}
