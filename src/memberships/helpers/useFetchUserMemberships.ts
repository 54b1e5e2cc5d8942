import { useQueryClient } from '@tanstack/react-query';

import { fetchFresh, useProcedures, type UserMembershipFilter } from '@/services/procedures';

/**
 * Returns a function that fetches the rider's memberships anew, also for all open screens. Call it before
 * and after each change, even a failed one: a request without an answer may have gone through.
 */
export function useFetchUserMemberships() {
  const procedures = useProcedures();
  const cache = useQueryClient();

  return async (query: UserMembershipFilter) => {
    void cache.invalidateQueries(procedures.userMembership.pathFilter());
    const { data } = await fetchFresh(cache, procedures.userMembership.queryOptions({ query }));
    return data ?? [];
  };
}
