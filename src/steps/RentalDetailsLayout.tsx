import type { ReactNode } from 'react';

import type {
  EndRentalConfig,
  EndRentalStepConfig,
  StepId,
  StepProgress,
} from '@/catalogue/endRental.types';
import type { EarlyEnd } from '@/rental/routes';
import { Column } from '@/theme';

/** What `useStepFlow` gives the layout. */
export type StepFlowLayoutProps = {
  config?: EndRentalConfig;
  currentStep?: StepProgress | '';
  stepConfig?: EndRentalStepConfig;
  /** The wide button of the current step, in place of the progress header. */
  showConfirmEndRental?: boolean;
  onNextStep?: (stepId: StepId, opensCamera: boolean) => void;
  /** The bar that tells of a failed step, in place of all others. */
  showDualButton?: boolean;
  dualPrimaryButtonText?: string;
  dualSecondaryButtonText?: string;
  onDualPrimaryButtonPress?: () => void;
  onDualSecondaryButtonPress?: () => void;
  showOnlyPrimaryButton?: boolean;
};

export type RentalDetailsLayoutProps = StepFlowLayoutProps & {
  hardware: { number?: number | string; type?: string; system_gid?: string };
  /** The step cards. */
  children?: ReactNode;
  /** False: one button with `buttonTitle` instead of a bar for steps. */
  endingRental?: boolean;
  isLoading?: boolean;
  showTopHeader?: boolean;
  headerStepsText?: string;
  /** The rental is being ended: the bar's button is busy. */
  isEndingRental?: boolean;
  headerText?: string;
  buttonTitle?: string;
  onButtonPress?: () => void;
  showSupportButton?: boolean;
  onSupportPress?: () => void;
  rental_id?: string;
  /** The rider is back from the hull check. */
  damageReportCompleted?: boolean;
  /** Handed on to the hull check, which brings it back. */
  earlyEnd?: EarlyEnd;
};

/** The frame of every list of steps: the hardware, the steps, and the bar that leads on. */
export function RentalDetailsLayout({ children }: RentalDetailsLayoutProps) {
  return <Column flex={1}>{children}</Column>;
}
