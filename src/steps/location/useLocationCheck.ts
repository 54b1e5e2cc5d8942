import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { failureText } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { position } from '@/services/position';
import { showErrorToast } from '@/shell/toast';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';
import { endRentalLocationCheck } from './endRentalLocationCheck';

type LocationCheckProps = Pick<
  EndRentalStepFactoryProps,
  'step' | 'state' | 'rental' | 'onStepComplete' | 'onStepError' | 'onLocationResolved'
> & { askForExactPosition: () => Promise<boolean> };

/** Does the work of a location step: asks the server whether the rental may end where the rider is. */
export function useLocationCheck({
  step,
  state,
  rental,
  askForExactPosition,
  onStepComplete,
  onStepError,
  onLocationResolved,
}: LocationCheckProps) {
  const { phone, userToken } = useAuth().user;
  const { language } = useAppTranslation().i18n;
  const isActive = step.componentType === 'location' && !state.disabled && !state.completed;

  /** The location check needs the exact position: an approximate one may be kilometres off. */
  const allowExactPosition = async () =>
    step.acceptsAnyLocation || (await position.isExact()) || (await askForExactPosition());

  const checkLocation = useEffectEvent(async () => {
    let isExactAllowed = false;
    try {
      isExactAllowed = await allowExactPosition();
      const answer = await endRentalLocationCheck(phone, userToken, rental.id, language);
      return { answer, isExactAllowed };
    } catch (error) {
      return { error, isExactAllowed };
    }
  });

  const reportOutcome = useEffectEvent((outcome: Awaited<ReturnType<typeof checkLocation>>) => {
    const unknownKind = outcome.isExactAllowed ? 'location unknown' : 'location refused';
    if (!outcome.answer) {
      if (step.acceptsAnyLocation) return onStepComplete(step.id, true);
      // The card does not show the reason, so a toast does.
      showErrorToast(outcome.error);
      onStepError(step.id, true, failureText(outcome.error), unknownKind);
      return;
    }
    const { error_message, lat, lng, isRough } = outcome.answer;
    if (lat && lng) onLocationResolved?.({ lat, lng });
    const refusal = step.acceptsAnyLocation ? undefined : error_message;
    // A rough position, as in a garage, may be far off: the rider may stand at a station all the same.
    if (refusal) onStepError(step.id, true, refusal, isRough ? unknownKind : 'location');
    else onStepComplete(step.id, true);
  });

  useEffect(() => {
    if (!isActive) return;
    let isLatest = true;
    void checkLocation().then(outcome => isLatest && reportOutcome(outcome));
    return () => {
      isLatest = false;
    };
  }, [isActive, state.attempt, phone, userToken, rental.id, language]);
}
