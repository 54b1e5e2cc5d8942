import { useNavigation, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { StartRentalParams } from '@/rental/routes';
import { showOutcomeToast } from '@/rental/showOutcomeToast';
import { useAuth } from '@/services/auth';
import { useHullCheck } from '@/services/hull-check';
import { useProcedureClient, useStartRentalMutation } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { goHome } from '@/shell/goHome';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';

import { runStartSteps } from './runStartSteps';
import type { StartFailure, StartState } from './startRun.types';

/**
 * Starts the rental as soon as the screen mounts, and opens the next screen when it is done. Goes on
 * while other screens cover this one, until one of them shows this very rental: a bike that is being
 * returned must not open.
 */
export function useStartRental(params: StartRentalParams) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const { mutateAsync: createRental } = useStartRentalMutation();
  const { setRentalCreated } = useHullCheck();
  const navigation = useNavigation();
  const path = usePathname();
  const [currentState, setCurrentState] = useState<StartState>('creating');
  const [error, setError] = useState<StartFailure>();
  const [rental, setRental] = useState<Rental>();
  const [openNextScreen, setOpenNextScreen] = useState<() => void>();
  /** Another screen shows this rental, so this one no longer starts or unlocks it. */
  const [isTakenOver, setTakenOver] = useState(false);

  const isShownElsewhere = !!rental && path.includes(rental.id);
  if (isShownElsewhere && !isTakenOver) setTakenOver(true);

  const start = useEffectEvent(() =>
    runStartSteps(
      params,
      { rider: user, client, createRental, setRentalCreated },
      {
        onState: setCurrentState,
        onFailure: setError,
        onFailureOver: () => setError(undefined),
        onRental: setRental,
        onAttempt: outcome => {
          if (navigation.isFocused()) showOutcomeToast(outcome);
        },
        onDone: openNext => setOpenNextScreen(() => openNext),
      },
    ),
  );
  useEffect(() => {
    if (isTakenOver) return;
    const stop = start();
    return stop;
  }, [isTakenOver]);

  const leave = isTakenOver ? () => goHome() : openNextScreen;
  useNavigateWhenDone(leave !== undefined, () => leave?.());

  return isTakenOver ? { currentState } : { currentState, error, rental };
}
