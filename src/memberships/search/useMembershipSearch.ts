import { useQueries, useQuery } from '@tanstack/react-query';

import { isMembershipOver } from '@/offer';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { Membership } from '@/services/records';

/** Finds memberships by a part of their name, or all that are valid in these systems. */
type MembershipSearch = { pattern: string } | { systemGids: string[] };

const LIMIT = 100;

/** Searches for memberships, and leaves out those that the rider has already. */
export function useMembershipSearch(search: MembershipSearch) {
  const procedures = useProcedures();
  const { user } = useAuth();
  const userMemberships = useQuery(
    procedures.userMembership.queryOptions({
      query: { limit: LIMIT, user_id: user.metadata.id ?? undefined, status: 'active' },
    }),
  );
  const current = userMemberships.data?.data?.filter(record => !isMembershipOver(record));
  const currentIds = new Set(current?.map(({ membership_id }) => String(membership_id)));

  const filters =
    'pattern' in search
      ? [search.pattern].filter(Boolean).map(pattern => ({ pattern }))
      : search.systemGids.map(system_id => ({ system_id }));
  const results = useQueries({
    queries: filters.map(filter =>
      procedures.membership.queryOptions(
        { query: { limit: LIMIT, ...filter } },
        // The list waits for all systems, so retries for one of them would delay the others.
        'system_id' in filter ? { retry: false } : {},
      ),
    ),
  });

  // A membership that is valid in several systems is found several times.
  const byId = new Map<string, Membership>();
  for (const { data } of results) {
    for (const membership of data?.data ?? []) {
      if (!byId.has(membership.id)) byId.set(membership.id, membership);
    }
  }
  return {
    isLoading: results.some(({ isLoading }) => isLoading),
    /** True only if all requests failed: a list that lacks one system is still useful. */
    hasFailed: results.length > 0 && results.every(({ isFetching, data }) => !isFetching && !data),
    tryAgain: () => results.forEach(({ refetch }) => void refetch()),
    memberships: [...byId.values()].filter(({ id }) => !currentIds.has(String(id))),
  };
}
