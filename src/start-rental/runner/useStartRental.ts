import { useNavigation, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { StartRentalParams } from '@/rental/routes';
import { showRetryToast } from '@/rental/showRetryToast';
import { useAuth } from '@/services/auth';
import { useHullCheck } from '@/services/hull-check';
import { useProcedureClient, useStartRentalMutation } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { goHome } from '@/shell/goHome';
import { useLeadOn } from '@/shell/useLeadOn';

import { runStart, type StartState } from './runStart';
import type { StartFailure } from './unlockByPhone';

/**
 * Starts the rental as soon as the screen is shown, and leads on from there. It goes on under other
 * screens, since the rider waits for the unit, until one of them is about this very rental: a bike that
 * is being returned must not open.
 */
export function useStartRental(params: StartRentalParams) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const { mutateAsync: createRental } = useStartRentalMutation();
  const { setRentalCreated } = useHullCheck();
  const navigation = useNavigation();
  const path = usePathname();
  const [currentState, setState] = useState<StartState>('creating');
  const [error, setError] = useState<StartFailure>();
  const [rental, setRental] = useState<Rental>();
  const [wayOn, setWayOn] = useState<() => void>();
  const [isLeft, setLeft] = useState(false);

  if (rental && !isLeft && path.includes(rental.id)) setLeft(true);

  const start = useEffectEvent(() =>
    runStart(
      params,
      { rider: user, client, createRental, setRentalCreated },
      {
        onState: setState,
        onFailure: setError,
        onRental: setRental,
        onAttempt: outcome => {
          if (navigation.isFocused()) showRetryToast(outcome);
        },
        onDone: leadOn => setWayOn(() => leadOn),
      },
    ),
  );
  useEffect(() => (isLeft ? undefined : start()), [isLeft]);

  const leadOn = isLeft ? () => goHome() : wayOn;
  useLeadOn(leadOn !== undefined, () => leadOn?.());

  return isLeft ? { currentState } : { currentState, error, rental };
}
