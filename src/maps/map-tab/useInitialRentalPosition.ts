import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import type { MapPoint } from '@/maps/map-view';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';

import { locateRental } from './coordinates';

/** Where the active rental was when it was first loaded. Refetches do not change the result. */
export function useInitialRentalPosition() {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data, isFetchedAfterMount } = useQuery(
    procedures.rental.queryOptions(
      { query: { limit: 10, status: 'active', order: 'desc' } },
      { enabled: Boolean(user.phone && user.userToken) },
    ),
  );
  const [initialPosition, setInitialPosition] = useState<MapPoint>();

  // Cached data from an earlier visit may still list a rental that has ended.
  const rental = isFetchedAfterMount ? data?.data?.[0] : undefined;
  const rentalPosition = rental && locateRental(rental);
  if (!initialPosition && rentalPosition) setInitialPosition(rentalPosition);
  return initialPosition;
}
