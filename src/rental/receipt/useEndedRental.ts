import { useQuery, useQueryClient } from '@tanstack/react-query';

import { oneRentalInput, useProcedureClient, useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** Thrown while the server still lists the rental as active, so that the query tries again. */
class RentalStillActive extends Error {
  constructor(readonly rental: Rental) {
    super('The rental is still being ended');
  }
}

/**
 * Loads a finished rental with its final price. If it is still active after several tries, returns it as
 * `stillActiveRental` instead.
 */
export function useEndedRental(id: string) {
  const client = useProcedureClient();
  const cache = useQueryClient();
  const input = oneRentalInput(id);
  const queryKey = useProcedures().rental.queryKey(input);

  const { data, error, isPending, refetch } = useQuery({
    // Not the rental's usual cache entry, which may hold the price from before its end.
    queryKey: [...queryKey, 'ended'],
    async queryFn({ signal }) {
      const { data } = await client.rental.query(input, { signal });
      const rental = data?.[0] ?? null;
      if (rental?.status === 'active') throw new RentalStillActive(rental);
      return rental;
    },
    initialData() {
      const cached = cache.getQueryData(queryKey)?.data?.[0];
      return cached?.status === 'completed' ? cached : undefined;
    },
  });
  const stillActiveRental = error instanceof RentalStillActive ? error.rental : undefined;
  return { rental: data ?? undefined, isPending, refetch, stillActiveRental };
}
