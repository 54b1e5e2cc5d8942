import type { FetchQueryOptions, QueryClient, QueryKey } from '@tanstack/react-query';

import { isServerTimeout } from '@/services/withTimeout';

/** Retries for about a second only, so that the rider soon hears of a missing network. */
const options = {
  staleTime: 0,
  retry: (failures: number, error: unknown) => failures < 2 && !isServerTimeout(error),
  retryDelay: 500,
} as const;

/** Asks the server even if the cache has an answer. For answers that the rider waits for. */
export async function fetchFresh<Answer, Failure, Data, Key extends QueryKey>(
  cache: QueryClient,
  query: FetchQueryOptions<Answer, Failure, Data, Key>,
) {
  // `fetchQuery` would join a fetch that is already running, even one that waits for its next retry.
  await cache.cancelQueries({ queryKey: query.queryKey, exact: true });
  return cache.fetchQuery({ ...query, ...options });
}
