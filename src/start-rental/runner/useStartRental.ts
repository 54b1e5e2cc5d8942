import { useEffect, useEffectEvent, useState } from 'react';

import type { StartRentalParams } from '@/rental/routes';
import { useAuth } from '@/services/auth';
import { useHullCheck } from '@/services/hull-check';
import { useProcedureClient, useStartRentalMutation } from '@/services/procedures';
import { useLeadOn } from '@/shell/useLeadOn';

import { runStart, type StartState } from './runStart';
import type { StartFailure } from './unlockByPhone';

/** Starts the rental as soon as the screen is shown, and leads on from there. */
export function useStartRental(params: StartRentalParams) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const { mutateAsync: createRental } = useStartRentalMutation();
  const { setRentalCreated } = useHullCheck();
  const [currentState, setState] = useState<StartState>('creating');
  const [error, setError] = useState<StartFailure>();
  const [rentalGid, setRentalGid] = useState<string>();
  const [wayOn, setWayOn] = useState<() => void>();

  const start = useEffectEvent(() =>
    runStart(
      params,
      { rider: user, client, createRental, setRentalCreated },
      {
        onState: setState,
        onFailure: setError,
        onRental: ({ id }) => setRentalGid(id),
        onDone: leadOn => setWayOn(() => leadOn),
      },
    ),
  );
  useEffect(() => start(), []);
  useLeadOn(wayOn !== undefined, () => wayOn?.());

  return { currentState, error, rentalGid };
}
