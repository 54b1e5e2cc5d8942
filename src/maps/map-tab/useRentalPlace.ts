import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import type { MapPoint } from '@/maps/map-view';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';

import { focusPoint } from './places';

/** Where the running rental was when it was first heard of: what comes later moves no map. */
export function useRentalPlace() {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data, isFetchedAfterMount } = useQuery(
    procedures.rental.queryOptions(
      { query: { limit: 10, status: 'active', order: 'desc' } },
      { enabled: Boolean(user.phone && user.userToken) },
    ),
  );
  const [place, setPlace] = useState<MapPoint>();

  // The list of an earlier visit may still name a rental that has ended.
  const rental = isFetchedAfterMount ? data?.data?.[0] : undefined;
  const found = rental && focusPoint(rental);
  if (!place && found) setPlace(found);
  return place;
}
