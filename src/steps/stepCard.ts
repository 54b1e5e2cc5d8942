import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { useAppTranslation } from '@/localisation';

import type { EndRentalStepFactoryProps } from './stepFactory.types';

type Translate = ReturnType<typeof useAppTranslation>['t'];

type StepView = Pick<
  EndRentalStepFactoryProps,
  'step' | 'state' | 'isCurrentStep' | 'locationContinued'
> & {
  /** The code of the rental's voucher, or an empty text. */
  appliedVoucher?: string;
};

/** The title of a step's card, which also tells its state and its error. */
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

/** Whether a step's card is open. Some are open whenever their step is the current one. */
export function isCardOpen({ step, state, isCurrentStep, locationContinued }: StepView) {
  const { componentType: type, lock } = step;
  const isActive = isCurrentStep && !state.completed;

  if (type === 'location') return isActive && !locationContinued;
  if (hasNoBody(step) || state.error) return false;
  // The rider can push the lever down only once the phone has reached the lock.
  if (lock?.does === 'close ring' && !state.completed) return state.awaitsRider;
  return state.expanded || (type === 'custom' && isActive);
}

/** Whether the rider can say that the lock is open: after a failed retry it may never report that. */
export function canConfirmByHand({ step, state }: Pick<StepView, 'step' | 'state'>) {
  return step.lock?.does === 'open' && state.failures > 1;
}

/** What screen readers announce about a step: first what to do, then how it ended. */
export function stepAnnouncements(view: StepView, t: Translate) {
  const { step, state, isCurrentStep } = view;
  const isAnnounced = !step.preCompleted && (isCurrentStep || state.completed);
  return [
    isAnnounced ? stepTitle(view, t) : '',
    isAnnounced && step.componentType === 'location' ? locationSubtitle(view, t) : '',
    (isAnnounced && isCardOpen(view) && step.props?.infoText) || '',
  ];
}

/** Whether the step's card has nothing to show below its header. */
function hasNoBody({ componentType: type, props }: EndRentalStepConfig) {
  if (type === 'info') return !props?.infoText;
  return type === 'photo' || (type === 'toggle' && !props?.accessibilityButton);
}
