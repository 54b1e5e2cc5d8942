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
  const isOpen = step.componentType === 'location' && !state.completed;

  const check = useEffectEvent(async () => {
    // An area of some kilometres is never a place where bikes are returned.
    if (!(await position.isExact())) await askForExactPosition();
    return endRentalLocationCheck(phone, userToken, rental.id ?? '', language);
  });

  const report = useEffectEvent(
    ({ error_message, lat, lng }: Awaited<ReturnType<typeof check>>) => {
      if (lat != null && lng != null) onLocationResolved?.({ lat, lng });
      if (error_message) onStepError(step.id, true, error_message, 'location');
      else onStepComplete(step.id, true);
    },
  );

  const reportFailure = useEffectEvent((error: unknown) => {
    // The card speaks of the place alone.
    showErrorToast(error);
    onStepError(step.id, true, failureText(error), 'location');
  });

  useEffect(() => {
    if (!isOpen) return;
    let counts = true;
    check().then(
      answer => counts && report(answer),
      (error: unknown) => counts && reportFailure(error),
    );
    return () => {
      counts = false;
    };
  }, [isOpen, state.attempt, phone, userToken, rental.id, language]);
}
