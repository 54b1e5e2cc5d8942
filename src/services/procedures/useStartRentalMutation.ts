import { useMutation, useQueryClient } from '@tanstack/react-query';

import { NoAnswer, noAnswerIn } from '@/services/inTime';
import type { Rental } from '@/services/records';

import { askNow } from './askNow';
import type { Mutations } from './contract';
import { activeRentalsInput } from './inputs';
import { useProcedureClient, useProcedures } from './ProceduresProvider';
import { isConflict } from './readErrors';
import { withRental } from './rentalEdits';

type Start = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

/**
 * Starts a rental and puts it on the dashboard. A start whose answer got lost may have left a rental
 * running that costs money: so the server is asked which ones run before it counts as failed. The
 * list is asked for again whatever came of it.
 */
export function useStartRentalMutation() {
  const client = useProcedureClient();
  const cache = useQueryClient();
  const running = useProcedures().rental.queryOptions(activeRentalsInput());

  async function start(input: Start) {
    const rental: Rental | null | undefined = await client.startRental.mutate(input);
    // Without one there is nothing to unlock or to ride. The screen must not wait for it.
    if (!rental) throw new NoAnswer();
    return rental;
  }

  async function findStarted({ body }: Start) {
    const { data } = await cache.fetchQuery({ ...running, ...askNow });
    return data?.find(({ hardware }) => hardware?.id === body.hardware_id);
  }

  return useMutation({
    mutationFn: (input: Start) =>
      start(input).catch(async (error: unknown) => {
        // Phones send a request again whose answer got lost. The second one meets a conflict.
        if (!noAnswerIn(error) && !isConflict('startRental', error)) throw error;
        const started = await findStarted(input).catch(() => undefined);
        if (!started) throw error;
        return started;
      }),
    onSuccess: rental =>
      void cache.setQueryData(running.queryKey, list => withRental(list, rental)),
    // Not awaited: the rider need not wait for the list.
    onSettled: () => void cache.invalidateQueries({ queryKey: running.queryKey, exact: true }),
  });
}
