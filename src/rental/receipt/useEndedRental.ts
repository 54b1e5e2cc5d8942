import { useQuery, useQueryClient } from '@tanstack/react-query';

import { oneRentalInput, useProcedureClient, useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** The server has not ended the rental, or not yet. */
class StillActive extends Error {
  constructor(readonly rental: Rental) {
    super('The rental is still being ended');
  }
}

/**
 * A rental that is over, with its final price. It is asked for apart from all others: what the app
 * already holds of it, and what a server answers that is still ending it, has the price so far.
 */
export function useEndedRental(id: string) {
  const client = useProcedureClient();
  const cache = useQueryClient();
  const input = oneRentalInput(id);
  const queryKey = useProcedures().rental.queryKey(input);

  const { data, error, isPending, refetch } = useQuery({
    queryKey: [...queryKey, 'ended'],
    async queryFn({ signal }) {
      const { data } = await client.rental.query(input, { signal });
      const rental = data?.[0] ?? null;
      if (rental?.status === 'active') throw new StillActive(rental);
      return rental;
    },
    initialData() {
      const known = cache.getQueryData(queryKey)?.data?.[0];
      return known?.status === 'completed' ? known : undefined;
    },
  });
  const stillActive = error instanceof StillActive ? error.rental : undefined;
  return { data, isPending, refetch, stillActive };
}
