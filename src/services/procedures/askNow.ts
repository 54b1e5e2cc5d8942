import type { FetchQueryOptions, QueryClient, QueryKey } from '@tanstack/react-query';

import { wasSilence } from '@/services/inTime';

const now = {
  staleTime: 0,
  retry: (failures: number, error: unknown) => failures < 2 && !wasSilence(error),
  retryDelay: 500,
} as const;

/** For an answer that somebody waits for: without a network they are told within moments. */
export async function askNow<Answer, Failure, Data, Key extends QueryKey>(
  cache: QueryClient,
  query: FetchQueryOptions<Answer, Failure, Data, Key>,
) {
  // A screen's own fetch that waits for its next try would keep this one waiting, too.
  await cache.cancelQueries({ queryKey: query.queryKey, exact: true });
  return cache.fetchQuery({ ...query, ...now });
}
