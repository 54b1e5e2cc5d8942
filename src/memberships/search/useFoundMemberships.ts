import { useQueries, useQuery } from '@tanstack/react-query';

import { isOver } from '@/offer';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { Membership } from '@/services/records';

/** By a part of their name, or in these systems. */
export type Search = { pattern: string } | { systemGids: string[] };

const LIMIT = 100;

/** The memberships that the rider could join; without an answer there is no list. */
export function useFoundMemberships(search: Search) {
  const procedures = useProcedures();
  const { user } = useAuth();
  const held = useQuery(
    procedures.userMembership.queryOptions({
      query: { limit: LIMIT, user_id: user.metadata.id ?? undefined, status: 'active' },
    }),
  );
  const lasting = held.data?.data?.filter(record => !isOver(record));
  const heldIds = new Set(lasting?.map(({ membership_id }) => String(membership_id)));

  const filters =
    'pattern' in search
      ? [search.pattern].filter(Boolean).map(pattern => ({ pattern }))
      : search.systemGids.map(system_id => ({ system_id }));
  const found = useQueries({
    queries: filters.map(filter =>
      procedures.membership.queryOptions(
        { query: { limit: LIMIT, ...filter } },
        // One system that cannot be asked must not hold up the others.
        'system_id' in filter ? { retry: false } : {},
      ),
    ),
  });

  // A membership may hold in several systems.
  const unique = new Map<string, Membership>();
  for (const { data } of found) {
    for (const membership of data?.data ?? []) {
      if (!unique.has(membership.id)) unique.set(membership.id, membership);
    }
  }
  return {
    isLoading: found.some(({ isLoading }) => isLoading),
    /** Nothing could be asked; one system less is no failure. */
    hasFailed: found.length > 0 && found.every(({ isFetching, data }) => !isFetching && !data),
    tryAgain: () => found.forEach(({ refetch }) => void refetch()),
    memberships: [...unique.values()].filter(({ id }) => !heldIds.has(String(id))),
  };
}
