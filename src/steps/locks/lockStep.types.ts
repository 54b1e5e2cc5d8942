import type { ReactNode } from 'react';

import type { EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import type { Rental } from '@/services/records';

import type { StepErrorKind } from '../stepFlow';

/** What `useLockStep` gets to know of its step. Every step has one, whatever its id. */
export type LockStepProps = {
  step: EndRentalStepConfig;
  isCurrentStep: boolean;
  completed: boolean;
  /** Grows when the rider presses "Retry" on this step, and when the list starts over. */
  attempt: number;
  rental: Rental;
  /** The hardware's name as the rider knows it. */
  hardwareProduct: string;
  /** The address of the controller board that the screen found; empty for the hardware's own. */
  resolvedMacAddress: string;
  onStepComplete: (stepId: StepId, completed: boolean) => void;
  /** A step that is already completed takes no error. */
  onStepError: (stepId: StepId, isError: boolean, message: string, kind: StepErrorKind) => void;
  onCameraClick?: () => void;
};

/** What a step's card needs to know of its lock. */
export type LockStep = {
  /** The ring lock has reported that it is closing: the card may tell the rider what to do. */
  isLocking: boolean;
  /** Leaves the lock before the rider confirms the step by hand. */
  letGo: () => void;
  /** The window that asks for Bluetooth, while it is needed. */
  permissionModal: ReactNode;
};
