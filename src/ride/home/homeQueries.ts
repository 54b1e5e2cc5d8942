import { i18n } from '@/localisation';
import type { SessionUser } from '@/services/auth';
import {
  activeRentalsInput,
  completedRentalsInput,
  createLaunchCache,
  rentalStatsInput,
  type useProcedures,
} from '@/services/procedures';

const FIRST_DRAWING_MS = 5_000;
let launchedAt = -Infinity;

/**
 * What was asked for at the launch is still new when the home is first drawn. Later the home asks
 * whenever the rider comes back to it: a rental may have begun or ended elsewhere.
 */
const options = {
  staleTime: () => (Date.now() - launchedAt < FIRST_DRAWING_MS ? FIRST_DRAWING_MS : 0),
};

/** What the home asks the server for. The ended rentals come page by page. */
export const homeQueries = (procedures: ReturnType<typeof useProcedures>) => ({
  active: procedures.rental.queryOptions(activeRentalsInput(), options),
  history: procedures.rental.infiniteQueryOptions(completedRentalsInput(), {
    ...options,
    // The answer may be empty.
    getNextPageParam: lastPage => lastPage?.nextCursor || null,
    // The running rentals must not wait for it.
    trpc: { context: { group: 'history' } },
  }),
  stats: procedures.getRentalStats.queryOptions(rentalStatsInput(i18n.language), options),
});

/** Asks before anything is drawn, so that the home comes up with the rider's rentals. */
export function askForHome(rider: SessionUser) {
  launchedAt = Date.now();
  const { cache, procedures } = createLaunchCache(rider);
  const { active, history, stats } = homeQueries(procedures);
  void cache.prefetchQuery(active);
  void cache.prefetchInfiniteQuery(history);
  void cache.prefetchQuery(stats);
}
