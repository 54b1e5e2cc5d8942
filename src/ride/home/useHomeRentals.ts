import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { showErrorToast } from '@/shell/toast';

import { homeQueries } from './homeQueries';
import { listOf } from './sections';

export type HomeRentals = ReturnType<typeof useHomeRentals>;

/** The rider's rentals: those that run, and the ended ones as far as the rider has scrolled. */
export function useHomeRentals() {
  const queries = homeQueries(useProcedures());
  const active = useQuery(queries.active);
  const history = useInfiniteQuery(queries.history);
  const stats = useQuery(queries.stats);
  const [isRefreshing, setRefreshing] = useState(false);

  // The home stays drawn under other screens, so coming back to it asks for nothing by itself.
  const isFocused = useIsFocused();
  const askAnew = useEffectEvent(() => {
    for (const query of [active, history, stats]) {
      // What is still asked for may arrive before this runs.
      if (query.isStale && !query.isFetching) void query.refetch({ cancelRefetch: false });
    }
  });
  useEffect(() => {
    if (isFocused) askAnew();
  }, [isFocused]);

  async function refresh() {
    setRefreshing(true);
    try {
      await Promise.all([
        active.refetch({ throwOnError: true }),
        history.refetch({ throwOnError: true }),
      ]);
    } catch (error) {
      void Analytics.track('Dashboard Refresh Error', failureDetails(error));
      showErrorToast(error);
    }
    setRefreshing(false);
  }

  return {
    active: listOf(active, active.data?.data),
    history: listOf(
      history,
      history.data?.pages.flatMap(page => page?.data ?? []),
    ),
    /** How many rentals the rider has ended in all. */
    totalEnded: stats.data?.total_ended_rentals ?? undefined,

    isRefreshing,
    refresh,
    /** Asks again for what did not arrive. */
    tryAgain: () => {
      for (const query of [active, history, stats]) {
        if (query.data === undefined) void query.refetch();
      }
    },

    isLoadingMore: history.isFetchingNextPage,
    loadMore: () => {
      if (history.hasNextPage && !history.isFetchingNextPage && !isRefreshing) {
        void history.fetchNextPage();
      }
    },
  };
}
