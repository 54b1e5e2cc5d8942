import { useMutation, useQueryClient } from '@tanstack/react-query';

import { recheckAfterFailure, pollUntilFound } from '@/services/recheckAfterFailure';
import type { Rental } from '@/services/records';
import { NoAnswerError, withServerTimeout } from '@/services/withTimeout';

import type { Mutations } from './contract';
import { fetchFresh } from './fetchFresh';
import { activeRentalsInput } from './inputs';
import { useProcedureClient, useProcedures } from './ProceduresProvider';
import { isConflict, readStartError } from './readErrors';
import { withRental } from './rentalEdits';

type StartInput = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

/** Shorter than for other mutations: the rider stands in front of the unit and can only wait. */
const START_TIMEOUT_MS = 40_000;

/** When to refetch the active rentals after a failure, since the rental may still start. */
const REFETCH_AFTER_MS = [5_000, 15_000, 30_000];

/** How much earlier than its request a rental may seem to start, as the phone's clock may be fast. */
const CLOCK_TOLERANCE_MS = 30_000;

/**
 * Whether the error proves that no rental has started. Errors with a type, such as "[CARD_DECLINED]", do. A
 * conflict does not: the phone may have lost the first answer and sent the request again.
 */
const isRefusedBeforeStart = (error: unknown) =>
  readStartError(error).type !== 'UNKNOWN_ERROR' && !isConflict('startRental', error);

/**
 * Starts a rental and adds it to the cached active rentals. If the answer gets lost, the rental may run
 * and cost money, so it is looked for on the server before the start counts as failed.
 */
export function useStartRentalMutation() {
  const client = useProcedureClient();
  const cache = useQueryClient();
  const activeRentals = useProcedures().rental.queryOptions(activeRentalsInput());

  async function requestStart(input: StartInput) {
    const rental: Rental | null | undefined = await withServerTimeout(
      client.startRental.mutate(input),
      START_TIMEOUT_MS,
    );
    // The server may answer without a rental. There is nothing to unlock then.
    if (!rental) throw new NoAnswerError();
    return rental;
  }

  async function findStartedRental({ body }: StartInput, requestedAt: number) {
    // If this fails too, nobody knows whether the rental runs. So the rider reads this error, not the first
    // one.
    const { data } = await fetchFresh(cache, activeRentals).catch((error: unknown) => {
      throw new NoAnswerError('failure', error);
    });
    const rental = data?.find(({ hardware }) => hardware?.id === body.hardware_id);
    // An older rental is being ridden with another phone of the same account.
    const startedAt = Date.parse(rental?.start?.time || rental?.startTime || '');
    const isOlder = startedAt < requestedAt - CLOCK_TOLERANCE_MS;
    return isOlder ? undefined : rental;
  }

  async function startOrFindRental(input: StartInput) {
    const requestedAt = Date.now();
    try {
      return await requestStart(input);
    } catch (error) {
      if (isRefusedBeforeStart(error)) throw error;
      const find = () => findStartedRental(input, requestedAt);
      // After a conflict or without an answer, the server may still be starting the rental: look several
      // times. After any other error, look only once, so that the rider need not wait.
      const started = isConflict('startRental', error)
        ? await pollUntilFound(find)
        : await recheckAfterFailure(error, find);
      if (!started) throw error;
      return started;
    }
  }

  return useMutation({
    mutationFn: (input: StartInput) => startOrFindRental(input),
    onSuccess: rental =>
      void cache.setQueryData(activeRentals.queryKey, list => withRental(list, rental)),
    onSettled(_rental, error) {
      const refetchActiveRentals = () =>
        void cache.invalidateQueries({ queryKey: activeRentals.queryKey, exact: true });
      refetchActiveRentals();
      if (error && !isRefusedBeforeStart(error)) {
        REFETCH_AFTER_MS.forEach(ms => setTimeout(refetchActiveRentals, ms));
      }
    },
  });
}
