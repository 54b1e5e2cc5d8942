import { i18n } from '@/localisation';
import type { SessionUser } from '@/services/auth';
import {
  activeRentalsInput,
  completedRentalsInput,
  createLaunchCache,
  rentalStatsInput,
  type useProcedures,
} from '@/services/procedures';

const LAUNCH_MS = 5_000;
let prefetchedAt = -Infinity;

/**
 * Shortly after the launch, the home uses what `prefetchHome` has loaded. Later it refetches whenever the
 * rider comes back to it, since a rental may have begun or ended elsewhere.
 */
const options = {
  staleTime: () => (Date.now() - prefetchedAt < LAUNCH_MS ? LAUNCH_MS : 0),
};

export const homeQueries = (procedures: ReturnType<typeof useProcedures>) => ({
  active: procedures.rental.queryOptions(activeRentalsInput(), options),
  history: procedures.rental.infiniteQueryOptions(completedRentalsInput(), {
    ...options,
    // `lastPage` is null if the server's answer was empty.
    getNextPageParam: lastPage => lastPage?.nextCursor || null,
    // Requested apart from the active rentals, which must not wait for the history.
    trpc: { context: { group: 'history' } },
  }),
  stats: procedures.getRentalStats.queryOptions(rentalStatsInput(i18n.language), options),
});

/** Requests the rider's rentals before the first render, so that the home shows them sooner. */
export function prefetchHome(rider: SessionUser) {
  prefetchedAt = Date.now();
  const { cache, procedures } = createLaunchCache(rider);
  const { active, history, stats } = homeQueries(procedures);
  void cache.prefetchQuery(active);
  void cache.prefetchInfiniteQuery(history);
  void cache.prefetchQuery(stats);
}
