import type { EndRentalStepFactoryProps } from '../stepFactory.types';

export type StepBodyProps = EndRentalStepFactoryProps & {
  /** Asks for permission to use the location, if it is missing. */
  askForPermission: () => Promise<boolean>;
  /** The rider says that the step is done. */
  onConfirm: () => void;
};
