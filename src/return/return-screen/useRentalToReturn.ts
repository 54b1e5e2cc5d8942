import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useRoomLock } from '@/rental/useRoomLock';
import { useAuth } from '@/services/auth';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import type { Rental, RentalSystem } from '@/services/records';

/** How long a return waits for the system's settings, which rarely change the steps. */
const LONGEST_SETTINGS_WAIT_MS = 4_000;

export type LoadedRental = {
  state: 'loaded';
  rental: Rental;
  /** The settings of the rental's system. They may come late or never. */
  system: RentalSystem | undefined;
  /** For a bike in a rack: the Bluetooth address of the lock on the door of the rack's room. */
  bikeRoomMac: string | undefined;
};

export type RentalToReturn =
  | { state: 'loading' }
  | { state: 'failed'; tryAgain: () => void }
  | LoadedRental;

/** Loads the rental, and whatever else decides which steps its return has. */
export function useRentalToReturn(id: string): RentalToReturn {
  const procedures = useProcedures();
  // A link can open the return before the signed-in rider has been read from the phone: wait for that.
  const { loading: isReadingRider } = useAuth();
  const rentalQuery = useQuery(
    procedures.rental.queryOptions(oneRentalInput(id), { enabled: !isReadingRider }),
  );
  const rental = rentalQuery.data?.data?.[0];

  const system_id = rental?.system?.id ?? '';
  const systemQuery = useQuery(
    procedures.getSystem.queryOptions({ system_id }, { enabled: system_id !== '' }),
  );
  const isSystemLate = useHasTimedOut(isAwaitingFirstResult(systemQuery), LONGEST_SETTINGS_WAIT_MS);
  const roomLockQuery = useRoomLock(rental);

  if (!rental) {
    return isReadingRider || rentalQuery.isFetching
      ? { state: 'loading' }
      : { state: 'failed', tryAgain: () => void rentalQuery.refetch() };
  }
  // Wait for the room's lock without a time limit: a rack inside a room needs other steps than one outside.
  const isLoading =
    isAwaitingFirstResult(roomLockQuery) || (isAwaitingFirstResult(systemQuery) && !isSystemLate);
  if (isLoading) return { state: 'loading' };
  return {
    state: 'loaded',
    rental,
    system: systemQuery.data,
    bikeRoomMac: roomLockQuery.data?.returnMac,
  };
}

/**
 * Stays false once the query has failed, even while it is fetched again: hiding the steps then would
 * remount them, and they would open their lock a second time.
 */
const isAwaitingFirstResult = (query: UseQueryResult<unknown, unknown>) =>
  query.isEnabled && query.isPending && !query.isFetchedAfterMount;

/** Becomes true once `isWaiting` has been true for `longestMs`, and then stays true. */
function useHasTimedOut(isWaiting: boolean, longestMs: number) {
  const [hasTimedOut, setTimedOut] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setTimedOut(true), longestMs);
    return () => clearTimeout(timer);
  }, [isWaiting, longestMs]);
  return hasTimedOut;
}
