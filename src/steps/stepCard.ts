import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { useAppTranslation } from '@/localisation';

import type { EndRentalStepFactoryProps } from './stepFactory.types';

type Translate = ReturnType<typeof useAppTranslation>['t'];

type StepView = Pick<
  EndRentalStepFactoryProps,
  'step' | 'state' | 'isCurrentStep' | 'locationContinued'
> & {
  /** The voucher that the rental carries; empty without one. */
  appliedVoucher?: string;
};

/** What a step's card says. */
export function stepTitle(view: StepView, t: Translate) {
  const { step, state, isCurrentStep, appliedVoucher } = view;
  if (step.componentType === 'location') return locationTitle(view, t);
  if (step.componentType === 'voucher' && appliedVoucher) {
    return t('endRental.steps.voucher.applied', { code: appliedVoucher });
  }
  if (state.error) return state.errorMessage;
  if (state.completed) return step.titleDone ?? step.title;
  return (isCurrentStep && !state.awaitsRider && step.titleNow) || step.title;
}

function locationTitle({ step, state, isCurrentStep, locationContinued }: StepView, t: Translate) {
  const { completed, error } = state;
  if (error && state.errorKind !== 'location') return t('endRental.steps.location.unknown');
  if (completed && error && locationContinued) return t('endRental.steps.location.continuedError');
  if (completed && !error) return t('endRental.steps.location.confirmed');
  if (error) return t('endRental.steps.location.error');
  return isCurrentStep ? t('endRental.steps.location.checking') : step.title;
}

export function locationSubtitle(
  { state, isCurrentStep, locationContinued }: StepView,
  t: Translate,
) {
  if (state.error && state.errorKind !== 'location') return '';
  if (state.error && locationContinued) return t('endRental.steps.location.continuedErrorSubtitle');
  if (state.error) return t('endRental.steps.location.errorSubtitle');
  return isCurrentStep && !state.completed ? t('endRental.steps.location.checkingSubtitle') : '';
}

/** Some steps open by themselves when it is their turn, whatever was folded before. */
export function isOpen({ step, state, isCurrentStep, locationContinued }: StepView) {
  const { componentType: type, lock } = step;
  const isNow = isCurrentStep && !state.completed;

  if (type === 'location') return isNow && !locationContinued;
  if (isEmpty(step) || state.error) return false;
  // What to do with the ring is of use only once the lock has been reached.
  if (lock?.does === 'close ring' && !state.completed) return state.awaitsRider;
  return state.expanded || (type === 'custom' && isNow);
}

/**
 * A lock that failed even after "Retry" may never answer: the rider, who may have opened it by other
 * means, can say that it is open.
 */
export function mayTickOff({ step, state }: Pick<StepView, 'step' | 'state'>) {
  return step.lock?.does === 'open' && state.failures > 1;
}

/** What a screen reader says of a step: what to do while it is on, then how it ended. */
export function stepNews(view: StepView, t: Translate) {
  const { step, state, isCurrentStep } = view;
  const isNews = !step.preCompleted && (isCurrentStep || state.completed);
  return [
    isNews ? stepTitle(view, t) : '',
    isNews && step.componentType === 'location' ? locationSubtitle(view, t) : '',
    (isNews && isOpen(view) && step.props?.infoText) || '',
  ];
}

/** An open card would only be taller. */
function isEmpty({ componentType: type, props }: EndRentalStepConfig) {
  if (type === 'info') return !props?.infoText;
  return type === 'photo' || (type === 'toggle' && !props?.accessibilityButton);
}
