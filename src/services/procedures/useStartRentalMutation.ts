import { useMutation, useQueryClient } from '@tanstack/react-query';

import { activeRentalsInput } from './inputs';
import { useProcedures } from './ProceduresProvider';
import { withRental } from './rentalEdits';

/** Starts a rental and puts it on the dashboard. */
export function useStartRentalMutation() {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const queryKey = procedures.rental.queryKey(activeRentalsInput());

  return useMutation(
    procedures.startRental.mutationOptions({
      onSuccess(rental) {
        // A list that is being fetched right now was asked for before this rental existed.
        const isOutdated = cache.isFetching({ queryKey, exact: true }) > 0;
        cache.setQueryData(queryKey, list => withRental(list, rental));
        if (isOutdated) void cache.invalidateQueries({ queryKey, exact: true });
      },
    }),
  );
}
