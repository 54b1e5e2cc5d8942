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

  const checkLocation = useEffectEvent(async () => {
    let mayReadPosition = false;
    try {
      // An approximate position, some kilometres wide, never lies within a return location.
      mayReadPosition = (await position.isExact()) || (await askForExactPosition());
      return await endRentalLocationCheck(phone, userToken, rental.id ?? '', language);
    } catch (error) {
      return { error, kind: mayReadPosition ? 'location unknown' : 'location refused' } as const;
    }
  });

  const reportOutcome = useEffectEvent((outcome: Awaited<ReturnType<typeof checkLocation>>) => {
    if ('kind' in outcome) {
      // The card does not show the reason, so a toast does.
      showErrorToast(outcome.error);
      onStepError(step.id, true, failureText(outcome.error), outcome.kind);
      return;
    }
    const { error_message, lat, lng } = outcome;
    if (lat != null && lng != null) onLocationResolved?.({ lat, lng });
    const refusal = step.acceptsAnyLocation ? undefined : error_message;
    if (refusal) onStepError(step.id, true, refusal, 'location');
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
