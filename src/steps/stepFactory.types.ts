import type { EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import type { Mutations } from '@/services/procedures/contract';
import type { Rental } from '@/services/records';

import type { RentalVoucher } from './kit/useRentalVoucher';
import type { EndRentalStepState, StepErrorKind, TickedItems } from './stepFlow';

/** The props that `useStepFlow` gives to each step. */
export type StepFlowProps = {
  step: EndRentalStepConfig;
  state: EndRentalStepState;
  isCurrentStep: boolean;
  /** No other screen covers the list. */
  isInFront: boolean;
  locationContinued: boolean;
  newCheckListConfig?: boolean;
  items: TickedItems;
  setItems: (change: (items: TickedItems) => TickedItems) => void;
  onStepComplete: (stepId: StepId, completed: boolean) => void;
  onStepExpand: (stepId: StepId, expanded: boolean) => void;
  onStepError: (stepId: StepId, isError: boolean, message: string, kind: StepErrorKind) => void;
  onStepRetry: (stepId: StepId) => void;
  onLockReached: (stepId: StepId) => void;
  onCameraClick?: () => void;
};

/**
 * The props from `useStepFlow`, and those that the screen adds. Keep the added values stable, because a card
 * renders again whenever one of them changes.
 */
export type EndRentalStepFactoryProps = StepFlowProps & {
  rental: Rental;
  /** The hardware's name as the rider knows it. */
  hardwareProduct?: string | null;
  /** The MAC address of a bike room's lock, which replaces the hardware's own address. */
  resolvedMacAddress?: string;
  /** The system asks for the rider's position before it opens a locker. */
  systemRequiresGPS?: boolean;
  /** The local address of the photo that the rider has taken. */
  photo?: string;
  unlockMutation?: UnlockMutation;
  voucher?: RentalVoucher;
  /** Opens the service area. */
  onMapClick?: () => void;
  /** Gets the rider's position from the server's location check, before the step completes. */
  onLocationResolved?: (point: { lat: number; lng: number }) => void;
};

/** The props of what an open card shows below its header. */
export type StepBodyProps = EndRentalStepFactoryProps & {
  /** Asks for the location permission if it is missing. */
  askForPermission: () => Promise<boolean>;
  /** The rider says that the step is done. */
  onConfirm: () => void;
};

/** The screen's `unlockOldHardware` mutation, which also shows toasts. */
export type UnlockMutation = {
  mutate: (input: Mutations['unlockOldHardware']['input']) => void;
  isLoading: boolean;
};
