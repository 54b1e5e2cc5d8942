import { useQuery, useQueryClient } from '@tanstack/react-query';

import { useAuth } from '@/services/auth';
import { activeRentalsInput, useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

export type RideAnswer =
  | { state: 'loading' }
  | { state: 'failed'; retry: () => void }
  | { state: 'known'; rental: Rental };

/** One running rental. What arrived once stays, also when a later request fails. */
export function useRide(id: string): RideAnswer {
  const { userToken } = useAuth().user;
  const procedures = useProcedures();
  const cache = useQueryClient();
  const listKey = procedures.rental.queryKey(activeRentalsInput());
  const { data, isFetching, isPaused, refetch } = useQuery(
    procedures.rental.queryOptions(
      { query: { rental_id: id, limit: 1 } },
      {
        // An address opened directly is here before the phone has said who rides.
        enabled: Boolean(userToken),
        // The home knows it already.
        initialData() {
          const listed = cache.getQueryData(listKey)?.data?.find(rental => rental.id === id);
          return listed && { data: [listed] };
        },
        initialDataUpdatedAt: () => cache.getQueryState(listKey)?.dataUpdatedAt,
      },
    ),
  );
  const rental = data?.data?.[0];

  if (rental) return { state: 'known', rental };
  return !userToken || (isFetching && !isPaused)
    ? { state: 'loading' }
    : { state: 'failed', retry: () => void refetch() };
}
