import { useQueryClient } from '@tanstack/react-query';

import { fetchFresh, useProcedures, type UserMembershipFilter } from '@/services/procedures';

/**
 * For before and after every change, also one that failed: a request without an answer may have
 * gone through. Every screen learns what the rider holds now, and the caller gets the answer to its
 * own query. Fails when the server does not answer.
 */
export function useFreshMemberships() {
  const procedures = useProcedures();
  const cache = useQueryClient();

  return async (query: UserMembershipFilter) => {
    void cache.invalidateQueries(procedures.userMembership.pathFilter());
    const { data } = await fetchFresh(cache, procedures.userMembership.queryOptions({ query }));
    return data ?? [];
  };
}
