import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { useAppTranslation } from '@/localisation';

import type { EndRentalStepFactoryProps } from './stepFactory.types';

type Translate = ReturnType<typeof useAppTranslation>['t'];

type StepView = Pick<
  EndRentalStepFactoryProps,
  'step' | 'state' | 'isCurrentStep' | 'locationContinued'
> & {
  /** The ring lock has reported that it is closing. */
  isLocking: boolean;
  /** The voucher that the rental carries; empty without one. */
  appliedVoucher: string;
};

/** What a step's card says. */
export function stepTitle(view: StepView, t: Translate) {
  const { step, state, isCurrentStep, isLocking, appliedVoucher } = view;
  if (step.componentType === 'location') return locationTitle(view, t);
  if (step.componentType === 'voucher' && appliedVoucher) {
    return t('endRental.steps.voucher.applied', { code: appliedVoucher });
  }
  if (state.error) return state.errorMessage;
  if (state.completed) return step.titleDone ?? step.title;
  return (isCurrentStep && !isLocking && step.titleNow) || step.title;
}

function locationTitle({ step, state, isCurrentStep, locationContinued }: StepView, t: Translate) {
  const { completed, error } = state;
  if (completed && error && locationContinued) return t('endRental.steps.location.continuedError');
  if (completed && !error) return t('endRental.steps.location.confirmed');
  if (error) return t('endRental.steps.location.error');
  return isCurrentStep ? t('endRental.steps.location.checking') : step.title;
}

export function locationSubtitle(
  { state, isCurrentStep, locationContinued }: Omit<StepView, 'isLocking' | 'appliedVoucher'>,
  t: Translate,
) {
  if (state.error && locationContinued) return t('endRental.steps.location.continuedErrorSubtitle');
  if (state.error) return t('endRental.steps.location.errorSubtitle');
  return isCurrentStep && !state.completed ? t('endRental.steps.location.checkingSubtitle') : '';
}

/** Some steps open by themselves when it is their turn, whatever was folded before. */
export function isOpen({ step, state, isCurrentStep, locationContinued, isLocking }: StepView) {
  const { componentType: type, lock } = step;
  const isNow = isCurrentStep && !state.completed;

  if (type === 'location') return isNow && !locationContinued;
  if (isEmpty(step)) return false;
  // What to do with the ring is of use only once the lock has been reached.
  if (lock?.does === 'close ring' && !state.completed) return isLocking && !state.error;
  return state.expanded || (type === 'custom' && isNow);
}

/** An open card would only be taller. */
function isEmpty({ componentType: type, props }: EndRentalStepConfig) {
  if (type === 'info') return !props?.infoText;
  return type === 'photo' || (type === 'toggle' && !props?.accessibilityButton);
}
