import { useQuery } from '@tanstack/react-query';

import { useProcedures } from '@/services/procedures';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';

import { NoMembership } from '../helpers/NoMembership';
import { JoinMembership } from './JoinMembership';

/** A membership that the rider has found, and may join. */
export function JoinScreen({ id }: { id: string }) {
  useShownBackButton();
  const procedures = useProcedures();
  const { data, isFetching, refetch } = useQuery(
    procedures.membership.queryOptions({ query: { membership_id: id } }),
  );
  const membership = data?.data?.[0];

  return (
    <PageContainer loading={!membership && isFetching}>
      {membership ? (
        <JoinMembership membership={membership} />
      ) : (
        <NoMembership onRetry={data ? undefined : () => void refetch()} />
      )}
      <UniversalBackButton />
    </PageContainer>
  );
}
