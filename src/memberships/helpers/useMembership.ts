import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { Membership } from '@/services/records';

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
  const held = own.data?.data?.[0];
  // One that is no longer sold renews itself all the same, until its rider turns that off.
  const membership: Membership | null | undefined = offer.data?.data?.[0] ?? held?.membership;

  return {
    membership: missing.length ? undefined : membership,
    held,
    /** Asks for that record alone. */
    heldFilter,
    isLoading: missing.some(({ isFetching }) => isFetching),
    /** Given when nobody has answered. */
    retry: missing.length ? () => missing.forEach(query => void query.refetch()) : undefined,
  };
}
