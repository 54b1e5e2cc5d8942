import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useRoomLock } from '@/rental/useRoomLock';
import { useAuth } from '@/services/auth';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import type { Rental, RentalSystem } from '@/services/records';

/** A rider with the unit in hand waits no longer: most systems want the same steps. */
const LONGEST_SETTINGS_WAIT_MS = 4_000;

export type ReturnedRental =
  | { state: 'loading' }
  | { state: 'failed'; tryAgain: () => void }
  | {
      state: 'known';
      rental: Rental;
      /** Its settings, if they came in time. */
      system: RentalSystem | undefined;
      /** The Bluetooth address of the lock of the room that the bike's rack stands in. */
      bikeRoomMac: string | undefined;
    };

/** The rental with everything that decides about the steps of its return. */
export function useReturnedRental(id: string): ReturnedRental {
  const procedures = useProcedures();
  // A return that is opened by its address comes before the phone has said who the rider is.
  const { loading: isRiderUnknown } = useAuth();
  const asked = useQuery(
    procedures.rental.queryOptions(oneRentalInput(id), { enabled: !isRiderUnknown }),
  );
  const rental = asked.data?.data?.[0];

  const system_id = rental?.system?.id ?? '';
  const system = useQuery(
    procedures.getSystem.queryOptions({ system_id }, { enabled: system_id !== '' }),
  );
  const isLate = useTimeUp(isAwaited(system), LONGEST_SETTINGS_WAIT_MS);
  const roomLock = useRoomLock(rental);

  if (!rental) {
    return isRiderUnknown || asked.isFetching
      ? { state: 'loading' }
      : { state: 'failed', tryAgain: () => void asked.refetch() };
  }
  // A rack in a room is returned by other steps than one outside, whose lock opens by itself.
  if (isAwaited(roomLock) || (isAwaited(system) && !isLate)) return { state: 'loading' };
  return {
    state: 'known',
    rental,
    system: system.data,
    bikeRoomMac: roomLock.data?.return,
  };
}

/**
 * True until the first answer or failure, also while the app is in the background. A later try does not
 * count: steps that begin anew open their lock anew.
 */
const isAwaited = (query: UseQueryResult<unknown, unknown>) =>
  query.isEnabled && query.isPending && !query.isFetchedAfterMount;

function useTimeUp(isWaiting: boolean, longestMs: number) {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setUp(true), longestMs);
    return () => clearTimeout(timer);
  }, [isWaiting, longestMs]);
  return isUp;
}
