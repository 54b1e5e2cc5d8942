import { i18n } from '@/localisation';
import type { SessionUser } from '@/services/auth';
import {
  activeRentalsInput,
  completedRentalsInput,
  openLaunchCache,
  rentalStatsInput,
  type useProcedures,
} from '@/services/procedures';

/** What was asked for at the app's launch is still new when the home is drawn. */
const options = { staleTime: 10_000 };

/** What the home asks the server for. The ended rentals come page by page. */
export const homeQueries = (procedures: ReturnType<typeof useProcedures>) => ({
  active: procedures.rental.queryOptions(activeRentalsInput(), options),
  history: procedures.rental.infiniteQueryOptions(completedRentalsInput(), {
    ...options,
    getNextPageParam: lastPage => lastPage.nextCursor || null,
  }),
  stats: procedures.getRentalStats.queryOptions(rentalStatsInput(i18n.language), options),
});

/** Asks before anything is drawn, so that the home comes up with the rider's rentals. */
export function askForHome(rider: SessionUser) {
  const { cache, procedures } = openLaunchCache(rider);
  const { active, history, stats } = homeQueries(procedures);
  void cache.prefetchQuery(active);
  void cache.prefetchInfiniteQuery(history);
  void cache.prefetchQuery(stats);
}
