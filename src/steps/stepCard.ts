import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import type { useAppTranslation } from '@/localisation';

import type { StepFlowProps } from './stepFactory.types';

export type Translate = ReturnType<typeof useAppTranslation>['t'];

type StepInList = Pick<StepFlowProps, 'step' | 'state' | 'isCurrentStep' | 'locationContinued'>;
type StepTexts = { title: string; subtitle?: string };

/** The texts in the header of a step's card. They also tell how far the step is, or why it failed. */
export function cardTexts(stepInList: StepInList, t: Translate): StepTexts {
  const { step, state, isCurrentStep } = stepInList;
  if (step.componentType === 'location') return locationTexts(stepInList, t);
  if (state.error) return { title: state.errorMessage };
  if (state.completed) return { title: step.titleDone ?? step.title };
  if (isCurrentStep && !state.awaitsRider && step.titleNow) return { title: step.titleNow };
  return { title: step.title };
}

function locationTexts(
  { step, state, isCurrentStep, locationContinued }: StepInList,
  t: Translate,
): StepTexts {
  if (state.error) {
    if (state.errorKind !== 'location') return { title: t('endRental.steps.location.unknown') };
    return locationContinued
      ? {
          title: t('endRental.steps.location.continuedError'),
          subtitle: t('endRental.steps.location.continuedErrorSubtitle'),
        }
      : {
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
export function isCardOpen({ step, state, isCurrentStep, locationContinued }: StepInList) {
  const { componentType: type, lock } = step;
  const isActive = isCurrentStep && !state.completed;

  if (type === 'location') return isActive && !locationContinued;
  if (!hasBody(step) || state.error) return false;
  // The card asks to push the ring lock's lever down, which works only once the phone has reached the lock.
  if (lock?.does === 'close ring' && !state.completed) return state.awaitsRider;
  return state.expanded || (type === 'custom' && isActive);
}

/** Whether the step's card has something to show below its header. */
function hasBody({ componentType: type, props }: EndRentalStepConfig) {
  if (type === 'info') return Boolean(props?.infoText);
  if (type === 'toggle') return Boolean(props?.accessibilityButton);
  return type !== 'photo';
}

/** Whether the rider can say that the lock is open: after a failed retry it may never report that. */
export function canConfirmUnlock({ step, state }: Pick<StepInList, 'step' | 'state'>) {
  return step.lock?.does === 'open' && state.error && state.failures > 1;
}

/**
 * What screen readers say about a step. Always returns three texts, if need be empty ones, since
 * `useAnnounced` finds changed texts by their position.
 */
export function stepAnnouncements(stepInList: StepInList, t: Translate) {
  const { step, state, isCurrentStep } = stepInList;
  const isAnnounced = !step.preCompleted && (isCurrentStep || state.completed);
  if (!isAnnounced) return ['', '', ''];
  const { title, subtitle = '' } = cardTexts(stepInList, t);
  const instruction = isCardOpen(stepInList) ? step.props?.infoText : undefined;
  return [title, subtitle, instruction ?? ''];
}
