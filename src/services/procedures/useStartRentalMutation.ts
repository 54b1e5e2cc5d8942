import { useMutation, useQueryClient } from '@tanstack/react-query';

import { NoAnswer, noAnswerIn, serverInTime } from '@/services/inTime';
import { pause } from '@/services/pause';
import type { Rental } from '@/services/records';

import { askNow } from './askNow';
import type { Mutations } from './contract';
import { activeRentalsInput } from './inputs';
import { useProcedureClient, useProcedures } from './ProceduresProvider';
import { isConflict } from './readErrors';
import { withRental } from './rentalEdits';

type Start = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

/** The rider stands in front of the unit, with nothing to press. */
const LONGEST_START_MS = 40_000;

/** A start takes the server some seconds, and goes on there when the phone's connection breaks. */
const LOOKS_AFTER_MS = [0, 1_500, 3_000];

/**
 * Starts a rental and puts it on the dashboard. One whose answer got lost may run all the same, and
 * costs money: so the server is asked which rentals run before it counts as failed.
 */
export function useStartRentalMutation() {
  const client = useProcedureClient();
  const cache = useQueryClient();
  const running = useProcedures().rental.queryOptions(activeRentalsInput());

  async function start(input: Start) {
    const rental: Rental | null | undefined = await serverInTime(
      client.startRental.mutate(input),
      LONGEST_START_MS,
    );
    // Without one there is nothing to unlock or to ride. The screen must not wait for it.
    if (!rental) throw new NoAnswer();
    return rental;
  }

  async function findStarted({ body }: Start) {
    for (const delayMs of LOOKS_AFTER_MS) {
      await pause(delayMs);
      const { data } = await cache.fetchQuery({ ...running, ...askNow }).catch(() => {
        throw new NoAnswer();
      });
      const started = data?.find(({ hardware }) => hardware?.id === body.hardware_id);
      if (started) return started;
    }
    return undefined;
  }

  return useMutation({
    mutationFn: (input: Start) =>
      start(input).catch(async (error: unknown) => {
        // Phones send a request again whose answer got lost. The second one meets a conflict.
        if (!noAnswerIn(error) && !isConflict('startRental', error)) throw error;
        const started = await findStarted(input);
        if (!started) throw error;
        return started;
      }),
    onSuccess: rental =>
      void cache.setQueryData(running.queryKey, list => withRental(list, rental)),
    // Not awaited: the rider need not wait for the list.
    onSettled: () => void cache.invalidateQueries({ queryKey: running.queryKey, exact: true }),
  });
}
