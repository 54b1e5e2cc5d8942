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
  if (step.componentType === 'location') return locationTexts(view, t).title;
  if (step.componentType === 'voucher' && appliedVoucher) {
    return t('endRental.steps.voucher.applied', { code: appliedVoucher });
  }
  if (state.error) return state.errorMessage;
  if (state.completed) return step.titleDone ?? step.title;
  return (isCurrentStep && !state.awaitsRider && step.titleNow) || step.title;
}

export function stepSubtitle(view: StepView, t: Translate) {
  return view.step.componentType === 'location' ? locationTexts(view, t).subtitle : '';
}

function locationTexts(
  { step, state, isCurrentStep, locationContinued }: StepView,
  t: Translate,
): { title: string; subtitle?: string } {
  if (state.error && state.errorKind !== 'location') {
    return { title: t('endRental.steps.location.unknown') };
  }
  if (state.error && locationContinued) {
    return {
      title: t('endRental.steps.location.continuedError'),
      subtitle: t('endRental.steps.location.continuedErrorSubtitle'),
    };
  }
  if (state.error) {
    return {
      title: t('endRental.steps.location.error'),
      subtitle: t('endRental.steps.location.errorSubtitle'),
    };
  }
  if (state.completed) return { title: t('endRental.steps.location.confirmed') };
  if (!isCurrentStep) return { title: step.title };
  return {
    title: t('endRental.steps.location.checking'),
    subtitle: t('endRental.steps.location.checkingSubtitle'),
  };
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
  if (!isAnnounced) return ['', '', ''];
  const instruction = isCardOpen(view) ? step.props?.infoText : undefined;
  return [stepTitle(view, t), stepSubtitle(view, t) ?? '', instruction ?? ''];
}

/** Whether the step's card has nothing to show below its header. */
function hasNoBody({ componentType: type, props }: EndRentalStepConfig) {
  if (type === 'info') return !props?.infoText;
  return type === 'photo' || (type === 'toggle' && !props?.accessibilityButton);
}
