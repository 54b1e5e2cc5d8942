import type { StepId } from '@/catalogue/endRental.types';
import type { TextKey, useAppTranslation } from '@/localisation';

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

const doneTexts: Partial<Record<StepId, TextKey>> = {
  ringLock: 'endRental.steps.ringLock.locked',
  cableLock: 'endRental.steps.cableLock.locked',
  padlock: 'endRental.steps.padLock.locked',
  swingLock: 'endRental.steps.swingLock.locked',
  unlockPadlock: 'endRental.steps.unlockPadlock.unlocked',
  unlockOmniPadlock: 'endRental.steps.unlockPadlock.unlocked',
  returnedBikeRoom: 'endRental.steps.returnedBikeRoom.allReturned',
  lockPadlock: 'endRental.steps.lockPadlock.locked',
  lockSwingLock: 'endRental.steps.lockSwingLock.locked',
  tHandleLock: 'endRental.steps.tHandleLock.locked',
};

/** What a step's card says, which is mostly more than the step's own title. */
export function stepTitle(view: StepView, t: Translate) {
  const { step, state, isCurrentStep, isLocking, appliedVoucher } = view;
  const { id, componentType: type, title } = step;
  const { completed, error, errorMessage } = state;
  const isNow = isCurrentStep && !completed;

  if (type === 'custom' && id === 'returned') {
    if (completed) return t('endRental.steps.returned.allReturnedV2');
    if (isNow) return t('endRental.steps.returned.placeAllItems');
  }
  if (type === 'custom' && id === 'doorIsLock') {
    if (completed) return t('endRental.steps.doorIsLock.lockDoor');
    if (isNow) return t('endRental.steps.doorIsLock.doorOpen');
  }
  if (type === 'toggle' && id === 'doorIsLock' && !completed) {
    return t('endRental.steps.doorIsLock.doorOpen');
  }
  if (type === 'checkbox' && completed) return t('endRental.steps.returned.allReturned');
  if (type === 'location') return locationTitle(view, t);
  if (error) return errorMessage;

  const doneText = doneTexts[id];
  if (completed && doneText) return t(doneText);
  if (id === 'ringLock' && isNow && !isLocking) {
    return t('endRental.steps.ringLock.connectingLock');
  }
  if (type === 'voucher' && appliedVoucher) {
    return t('endRental.steps.voucher.applied', { code: appliedVoucher });
  }
  return title;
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
  const { id, componentType, props } = step;
  const isNow = isCurrentStep && !state.completed;

  if (id === 'unlockOmniPadlock') return false;
  if (id === 'location') return isNow && !locationContinued;
  // What to do with the ring is of use only once the lock has been reached.
  if (id === 'ringLock' && !state.completed) return isLocking && !state.error;
  if (id === 'cableLock' && props?.detectCableLock && state.completed) return false;
  if (id === 'lockOmniPadlock' || id === 'returned') return isNow || state.expanded;
  return state.expanded || (id === 'doorIsLock' && componentType === 'custom' && isNow);
}
