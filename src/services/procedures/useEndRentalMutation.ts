import { useMutation, useQueryClient, type Query } from '@tanstack/react-query';

import { i18n } from '@/localisation';
import type { Rental } from '@/services/records';

import type { EndRentalBody } from './contract';
import { activeRentalsInput, completedRentalsInput, rentalStatsInput } from './inputs';
import { useProcedures } from './ProceduresProvider';
import { isConflict } from './readErrors';
import { withEndedRental, withOneMoreEnded, withoutRental } from './rentalEdits';

type Options = {
  /** Called when the cache cannot be updated ahead of the server. The rental is ended all the same. */
  onEditError?: (error: unknown, body: EndRentalBody) => void;
};

/**
 * Ends a rental. The dashboard shows it as ended at once; when the server refuses, it is active
 * again. After a conflict it stays ended, since the server is already ending it.
 */
export function useEndRentalMutation(rental: Rental | undefined, { onEditError }: Options = {}) {
  const procedures = useProcedures();
  const cache = useQueryClient();

  const activeKey = procedures.rental.queryKey(activeRentalsInput());
  const historyKey = procedures.rental.infiniteQueryKey(completedRentalsInput());
  const statsKey = procedures.getRentalStats.queryKey(rentalStatsInput(i18n.language));
  const allRentals = procedures.rental.pathFilter();
  const allStats = procedures.getRentalStats.pathFilter();

  const readCache = () => ({
    active: cache.getQueryData(activeKey),
    history: cache.getQueryData(historyKey),
    stats: cache.getQueryData(statsKey),
  });

  function showAsEnded(rentalId: string) {
    cache.setQueryData(activeKey, list => withoutRental(list, rentalId));
    cache.setQueryData(statsKey, withOneMoreEnded);
    if (!rental) return;
    const endTime = new Date().toISOString();
    cache.setQueryData(historyKey, history => withEndedRental(history, rental, endTime));
  }

  function restoreCache({ active, history, stats }: ReturnType<typeof readCache>) {
    cache.setQueryData(activeKey, active);
    cache.setQueryData(statsKey, stats);
    if (history) cache.setQueryData(historyKey, history);
    else void cache.resetQueries({ queryKey: historyKey, exact: true });
  }

  function refetchQueriesWithoutData() {
    const withoutData = {
      type: 'active',
      predicate: ({ state }: Query) => state.data === undefined,
    } as const;
    void cache.refetchQueries({ ...allRentals, ...withoutData });
    void cache.refetchQueries({ ...allStats, ...withoutData });
  }

  return useMutation(
    procedures.endRental.mutationOptions({
      async onMutate({ rental_id, body }) {
        await Promise.all([cache.cancelQueries(allRentals), cache.cancelQueries(allStats)]);
        const cacheBefore = readCache();
        try {
          showAsEnded(rental_id);
        } catch (error) {
          onEditError?.(error, body);
        }
        return cacheBefore;
      },

      onError(error, _input, cacheBefore) {
        if (!cacheBefore || isConflict('endRental', error)) return;
        restoreCache(cacheBefore);
        // Not awaited: a bad network makes these slow, and the rider must hear of the failure now.
        void cache.invalidateQueries(allRentals);
        void cache.invalidateQueries(allStats);
      },

      async onSuccess(_result, { rental_id }) {
        // Coming back to the app during the request refetches the active rentals, which may still include this
        // one. Position tracking would then go on behind the receipt.
        await cache.cancelQueries({ queryKey: activeKey, exact: true });
        cache.setQueryData(activeKey, list => withoutRental(list, rental_id));
      },

      onSettled(_result, _error, _input, cacheBefore) {
        // Without a cached history, `onMutate` made one that holds this rental alone: fetch the rest.
        if (!cacheBefore?.history) {
          void cache.invalidateQueries({ queryKey: historyKey, exact: true });
        }

        // `onMutate` cancelled all fetches, so screens that have no data yet would load for ever.
        refetchQueriesWithoutData();
      },
    }),
  );
}
