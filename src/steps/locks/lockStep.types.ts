import type { ReactNode } from 'react';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';

/** What `useLockStep` gets to know of its step. Every step has one, whatever its id. */
export type LockStepProps = Pick<
  EndRentalStepFactoryProps,
  | 'step'
  | 'state'
  | 'isCurrentStep'
  | 'isInFront'
  | 'rental'
  | 'hardwareProduct'
  | 'resolvedMacAddress'
  | 'onStepComplete'
  | 'onStepError'
  | 'onStepRetry'
  | 'onLockReached'
  | 'onCameraClick'
>;

/** What a step's card needs to know of its lock. */
export type LockStep = {
  /** Leaves the lock before the rider confirms the step by hand. */
  letGo: () => void;
  /** The window that asks for Bluetooth, while it is needed. */
  permissionModal: ReactNode;
};
