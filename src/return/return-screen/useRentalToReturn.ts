import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useRoomLock } from '@/rental/useRoomLock';
import { useAuth } from '@/services/auth';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import type { Rental, RentalSystem } from '@/services/records';

/** After this the return begins without the system's settings: for most systems its steps are the same. */
const LONGEST_SETTINGS_WAIT_MS = 4_000;

export type RentalToReturn =
  | { state: 'loading' }
  | { state: 'failed'; tryAgain: () => void }
  | {
      state: 'known';
      rental: Rental;
      /** The settings of the rental's system, if they came in time. */
      system: RentalSystem | undefined;
      /** The Bluetooth address of the lock of the room that the bike's rack stands in. */
      bikeRoomMac: string | undefined;
    };

/** Loads the rental, and whatever else decides which steps its return has. */
export function useRentalToReturn(id: string): RentalToReturn {
  const procedures = useProcedures();
  // A link can open the return before the signed-in rider has been read from the phone: wait for that.
  const { loading: isRiderUnknown } = useAuth();
  const rentalQuery = useQuery(
    procedures.rental.queryOptions(oneRentalInput(id), { enabled: !isRiderUnknown }),
  );
  const rental = rentalQuery.data?.data?.[0];

  const system_id = rental?.system?.id ?? '';
  const systemQuery = useQuery(
    procedures.getSystem.queryOptions({ system_id }, { enabled: system_id !== '' }),
  );
  const isSystemLate = useHasTimedOut(hasNoResult(systemQuery), LONGEST_SETTINGS_WAIT_MS);
  const roomLockQuery = useRoomLock(rental);

  if (!rental) {
    return isRiderUnknown || rentalQuery.isFetching
      ? { state: 'loading' }
      : { state: 'failed', tryAgain: () => void rentalQuery.refetch() };
  }
  // No time limit for the room's lock: a bike rack in a room is returned by other steps than one outside.
  const isLoading = hasNoResult(roomLockQuery) || (hasNoResult(systemQuery) && !isSystemLate);
  if (isLoading) return { state: 'loading' };
  return {
    state: 'known',
    rental,
    system: systemQuery.data,
    bikeRoomMac: roomLockQuery.data?.returnMac,
  };
}

/**
 * True until the query's first answer or failure. Waiting for a retry as well would hide the steps again,
 * and when they came back they would open their lock a second time.
 */
const hasNoResult = (query: UseQueryResult<unknown, unknown>) =>
  query.isEnabled && query.isPending && !query.isFetchedAfterMount;

/** True once `isWaiting` has been true for this long. */
function useHasTimedOut(isWaiting: boolean, longestMs: number) {
  const [hasTimedOut, setTimedOut] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setTimedOut(true), longestMs);
    return () => clearTimeout(timer);
  }, [isWaiting, longestMs]);
  return hasTimedOut;
}
