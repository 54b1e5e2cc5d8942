import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { i18n } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import {
  activeRentalsInput,
  completedRentalsInput,
  rentalStatsInput,
  useProcedures,
  useRentalPages,
} from '@/services/procedures';
import { showErrorToast } from '@/shell/toast';

import { listOf } from './sections';

export type HomeRentals = ReturnType<typeof useHomeRentals>;

/** The rider's rentals: those that run, and the ended ones as far as the rider has scrolled. */
export function useHomeRentals() {
  const procedures = useProcedures();
  const active = useQuery(procedures.rental.queryOptions(activeRentalsInput()));
  const history = useRentalPages(completedRentalsInput());
  const stats = useQuery(procedures.getRentalStats.queryOptions(rentalStatsInput(i18n.language)));
  const [isRefreshing, setRefreshing] = useState(false);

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
      history.data?.pages.flatMap(({ data }) => data ?? []),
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
