import { useEffect, useEffectEvent, useState } from 'react';

import type { StartRentalParams } from '@/rental/routes';
import { useAuth } from '@/services/auth';
import { useRentalFlow } from '@/services/damage-report';
import { useProcedureClient, useStartRentalMutation } from '@/services/procedures';

import { runStart, type StartState } from './runStart';
import type { StartFailure } from './unlockByPhone';

/** Starts the rental as soon as the screen is shown; the way on from there is the runner's. */
export function useStartRental(params: StartRentalParams) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const { mutateAsync: createRental } = useStartRentalMutation();
  const { setRentalCreated } = useRentalFlow();
  const [currentState, setState] = useState<StartState>('creating');
  const [error, setError] = useState<StartFailure>();
  const [rentalGid, setRentalGid] = useState<string>();

  const start = useEffectEvent(() =>
    runStart(
      params,
      { rider: user, client, createRental, setRentalCreated },
      { onState: setState, onFailure: setError, onRental: ({ id }) => setRentalGid(id) },
    ),
  );
  useEffect(() => start(), []);

  return { currentState, error, rentalGid };
}
