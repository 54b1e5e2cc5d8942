import { useMutation, useQueryClient } from '@tanstack/react-query';

import { activeRentalsInput } from './inputs';
import { useProcedures } from './ProceduresProvider';
import { withRental } from './rentalEdits';

/**
 * Starts a rental and puts it on the dashboard. The list is asked for again whatever came of it: a
 * start that looks failed, its answer lost, may have left a rental running that costs money.
 */
export function useStartRentalMutation() {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const queryKey = procedures.rental.queryKey(activeRentalsInput());

  return useMutation(
    procedures.startRental.mutationOptions({
      onSuccess: rental => void cache.setQueryData(queryKey, list => withRental(list, rental)),
      // Not awaited: the rider need not wait for the list.
      onSettled: () => void cache.invalidateQueries({ queryKey, exact: true }),
    }),
  );
}
