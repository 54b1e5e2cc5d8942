import type { EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import type { Mutations } from '@/services/procedures/contract';
import type { Rental } from '@/services/records';

import type { RentalVoucher } from './kit/useRentalVoucher';
import type { EndRentalStepState, StepErrorKind, Ticks } from './stepFlow';

/** What `useStepFlow` gives each step. */
export type StepFlowProps = {
  step: EndRentalStepConfig;
  state: EndRentalStepState;
  isCurrentStep: boolean;
  /** No other screen covers the list. */
  isInFront: boolean;
  locationContinued: boolean;
  newCheckListConfig?: boolean;
  items: Ticks;
  setItems: (change: (items: Ticks) => Ticks) => void;
  onStepComplete: (stepId: StepId, completed: boolean) => void;
  onStepExpand: (stepId: StepId, expanded: boolean) => void;
  onStepError: (stepId: StepId, isError: boolean, message: string, kind: StepErrorKind) => void;
  onStepRetry: (stepId: StepId) => void;
  onLockReached: (stepId: StepId) => void;
  onCameraClick?: () => void;
};

/** What the screen adds. Each card is drawn again only when one of these has another value. */
export type EndRentalStepFactoryProps = StepFlowProps & {
  rental: Rental;
  /** The hardware's name as the rider knows it. */
  hardwareProduct?: string | null;
  /** The address of a controller board that the screen found itself. */
  resolvedMacAddress?: string;
  /** The system wants to know where the rider is before it opens a locker. */
  systemRequiresGPS?: boolean;
  /** The photo that was taken. */
  photo?: string;
  unlockMutation?: UnlockMutation;
  /** What `useRentalVoucher` gives. */
  voucher?: RentalVoucher;
  /** Opens the service area. */
  onMapClick?: () => void;
  /** Where the server believes the rider to be. Told before the step completes. */
  onLocationResolved?: (point: { lat: number; lng: number }) => void;
};

/** The screen's `unlockOldHardware`, with its toasts. */
export type UnlockMutation = {
  mutate: (input: Mutations['unlockOldHardware']['input']) => void;
  isLoading: boolean;
};
