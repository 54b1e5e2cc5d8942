import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { showErrorToast } from '@/shell/toast';

import { homeQueries } from './homeQueries';
import { toRentalList } from './rentalList';

export type HomeRentals = ReturnType<typeof useHomeRentals>;

/** The rider's active rentals, and the history as far as the rider has scrolled. */
export function useHomeRentals() {
  const queries = homeQueries(useProcedures());
  const active = useQuery(queries.active);
  const history = useInfiniteQuery(queries.history);
  const stats = useQuery(queries.stats);
  const [isRefreshing, setRefreshing] = useState(false);

  // The home stays mounted under other screens, so coming back to it does not refetch by itself.
  const isFocused = useIsFocused();
  const refetchStale = useEffectEvent(() => {
    for (const query of [active, history, stats]) {
      // A query that was fetching at the last render may have new data by now: do not fetch it again.
      if (query.isStale && !query.isFetching) void query.refetch({ cancelRefetch: false });
    }
  });
  useEffect(() => {
    if (isFocused) refetchStale();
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
    active: toRentalList(active, active.data?.data),
    history: toRentalList(
      history,
      history.data?.pages.flatMap(page => page?.data ?? []),
    ),
    totalEnded: stats.data?.total_ended_rentals ?? undefined,

    isRefreshing,
    refresh,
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
