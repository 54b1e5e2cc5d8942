import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useAuth } from '@/services/auth';

import { activeRentalsInput } from './inputs';
import { useProcedures } from './ProceduresProvider';
import { withRental } from './rentalEdits';

/** Starts a rental and puts it on the dashboard. */
export function useStartRentalMutation() {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const { user } = useAuth();
  const queryKey = procedures.rental.queryKey(activeRentalsInput(user));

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
