import { useMutation, useQueryClient } from '@tanstack/react-query';

import { NoAnswer } from '@/services/inTime';
import type { Rental } from '@/services/records';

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
      onSuccess(rental: Rental | null | undefined) {
        // Without one there is nothing to unlock or to ride. The screen must not wait for it.
        if (!rental) throw new NoAnswer();
        cache.setQueryData(queryKey, list => withRental(list, rental));
      },
      // Not awaited: the rider need not wait for the list.
      onSettled: () => void cache.invalidateQueries({ queryKey, exact: true }),
    }),
  );
}
