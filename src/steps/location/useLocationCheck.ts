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

/**
 * Checks where the rider is for as long as the location step is open, and again for each new
 * attempt. What an earlier check says after that counts no more.
 */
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
  const isOpen = step.componentType === 'location' && !state.disabled && !state.completed;

  const check = useEffectEvent(async () => {
    let isAllowed = false;
    try {
      // An area of some kilometres is never a place where bikes are returned.
      isAllowed = (await position.isExact()) || (await askForExactPosition());
      return await endRentalLocationCheck(phone, userToken, rental.id ?? '', language);
    } catch (error) {
      return { error, kind: isAllowed ? 'location unknown' : 'location refused' } as const;
    }
  });

  const report = useEffectEvent((outcome: Awaited<ReturnType<typeof check>>) => {
    if ('kind' in outcome) {
      // The card does not tell why.
      showErrorToast(outcome.error);
      onStepError(step.id, true, failureText(outcome.error), outcome.kind);
      return;
    }
    const { error_message, lat, lng } = outcome;
    if (lat != null && lng != null) onLocationResolved?.({ lat, lng });
    if (error_message && !step.mayStay) onStepError(step.id, true, error_message, 'location');
    else onStepComplete(step.id, true);
  });

  useEffect(() => {
    if (!isOpen) return;
    let counts = true;
    void check().then(outcome => counts && report(outcome));
    return () => {
      counts = false;
    };
  }, [isOpen, state.attempt, phone, userToken, rental.id, language]);
}
