import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';

/**
 * A membership and, if the signed-in rider is a member, their own record of it. Neither is known
 * without the other: a member would be offered what they hold.
 */
export function useMembership(membership_id: string) {
  const { id } = useAuth().user.metadata;
  const procedures = useProcedures();
  const heldFilter = {
    limit: 1,
    user_id: id ?? undefined,
    membership_id,
    status: 'active',
  } as const;
  const offer = useQuery(procedures.membership.queryOptions({ query: { membership_id } }));
  const own = useQuery(procedures.userMembership.queryOptions({ query: heldFilter }));
  const missing = [offer, own].filter(({ data }) => !data);

  return {
    membership: missing.length ? undefined : offer.data?.data?.[0],
    held: own.data?.data?.[0],
    /** Asks for that record alone. */
    heldFilter,
    isLoading: missing.some(({ isFetching }) => isFetching),
    /** Given when nobody has answered. */
    retry: missing.length ? () => missing.forEach(query => void query.refetch()) : undefined,
  };
}
