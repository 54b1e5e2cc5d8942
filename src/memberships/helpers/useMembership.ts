import { useQuery } from '@tanstack/react-query';

import { isMembershipOver } from '@/offer';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { Membership } from '@/services/records';

/**
 * Loads a membership and the signed-in rider's own record of it, if there is one. `membership` stays
 * undefined until both answers are here: a member must not be offered to join again.
 */
export function useMembership(membership_id: string) {
  const { id } = useAuth().user.metadata;
  const procedures = useProcedures();
  const userMembershipFilter = {
    limit: 1,
    user_id: id ?? undefined,
    membership_id,
    status: 'active',
  } as const;
  const memberships = useQuery(procedures.membership.queryOptions({ query: { membership_id } }));
  const userMemberships = useQuery(
    procedures.userMembership.queryOptions({ query: userMembershipFilter }),
  );
  const unanswered = [memberships, userMemberships].filter(({ data }) => !data);
  const userMembership = userMemberships.data?.data?.[0];
  const isMember = userMembership && !isMembershipOver(userMembership);
  // A membership that is no longer sold is found only in its members' own records.
  const membership: Membership | null | undefined =
    memberships.data?.data?.[0] ?? (isMember ? userMembership.membership : undefined);

  return {
    membership: unanswered.length ? undefined : membership,
    userMembership,
    userMembershipFilter,
    isLoading: unanswered.some(({ isFetching }) => isFetching),
    retry: unanswered.length ? () => unanswered.forEach(query => void query.refetch()) : undefined,
  };
}
