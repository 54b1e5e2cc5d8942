import { useMutation, useQueryClient } from '@tanstack/react-query';

import { findDone, findLate } from '@/services/findDone';
import { NoAnswer, serverInTime } from '@/services/inTime';
import type { Rental } from '@/services/records';

import { askNow } from './askNow';
import type { Mutations } from './contract';
import { activeRentalsInput } from './inputs';
import { useProcedureClient, useProcedures } from './ProceduresProvider';
import { isConflict, readStartError } from './readErrors';
import { withRental } from './rentalEdits';

type Start = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

/** The rider stands in front of the unit, with nothing to press. */
const LONGEST_START_MS = 40_000;

/** A rental that begins later than that is put on the dashboard then. */
const LATE_LOOKS_AFTER_MS = [5_000, 15_000, 30_000];

/**
 * A refusal that names its type comes before the start. Anything else may have come after it, such as
 * the conflict that a phone meets which sends a request again because the answer got lost.
 */
const isRefusal = (error: unknown) =>
  readStartError(error).type !== 'UNKNOWN_ERROR' && !isConflict('startRental', error);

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
    const { data } = await askNow(cache, running).catch((error: unknown) => {
      throw new NoAnswer('failure', error);
    });
    return data?.find(({ hardware }) => hardware?.id === body.hardware_id);
  }

  return useMutation({
    mutationFn: (input: Start) =>
      start(input).catch(async (error: unknown) => {
        if (isRefusal(error)) throw error;
        const find = () => findStarted(input);
        // Many refusals name no type: their riders must not wait for a start that nobody is at.
        const started = await (isConflict('startRental', error)
          ? findLate(find)
          : findDone(error, find));
        if (!started) throw error;
        return started;
      }),
    onSuccess: rental =>
      void cache.setQueryData(running.queryKey, list => withRental(list, rental)),
    // Not awaited: the rider need not wait for the list.
    onSettled(_rental, error) {
      const refresh = () =>
        void cache.invalidateQueries({ queryKey: running.queryKey, exact: true });
      refresh();
      if (error && !isRefusal(error)) LATE_LOOKS_AFTER_MS.forEach(ms => setTimeout(refresh, ms));
    },
  });
}
