import type { EndRentalStepFactoryProps } from '../stepFactory.types';

export type StepBodyProps = EndRentalStepFactoryProps & {
  ensurePermission: () => Promise<boolean>;
  /** The rider says that the step is done. */
  onConfirm: () => void;
};
