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
  const held = userMemberships.data?.data?.filter(record => !isMembershipOver(record));
  const heldIds = new Set(held?.map(({ membership_id }) => String(membership_id)));

  const results = useQueries({
    queries: listRequestFilters(search).map(filter =>
      procedures.membership.queryOptions(
        { query: { limit: LIMIT, ...filter } },
        // The list waits for all systems, so retries for one of them would delay the others.
        'system_id' in filter ? { retry: false } : {},
      ),
    ),
  });

  const found = withoutRepeats(results.flatMap(({ data }) => data?.data ?? []));
  return {
    isLoading: results.some(({ isLoading }) => isLoading),
    /** True only if all requests failed: a list that lacks one system is still useful. */
    hasFailed: results.length > 0 && results.every(({ isFetching, data }) => !isFetching && !data),
    tryAgain: () => results.forEach(({ refetch }) => void refetch()),
    memberships: found.filter(({ id }) => !heldIds.has(String(id))),
  };
}

function listRequestFilters(search: MembershipSearch): { pattern?: string; system_id?: string }[] {
  if ('systemGids' in search) return search.systemGids.map(system_id => ({ system_id }));
  // Keyboards add a blank behind a word that they complete.
  const pattern = search.pattern.trim();
  return pattern ? [{ pattern }] : [];
}

/** Keeps the first of each: a membership that is valid in several systems is found several times. */
function withoutRepeats(memberships: Membership[]) {
  const byId = new Map<string, Membership>();
  for (const membership of memberships) {
    if (!byId.has(membership.id)) byId.set(membership.id, membership);
  }
  return [...byId.values()];
}
