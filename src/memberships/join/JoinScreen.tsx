import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';

import { NoMembership } from '../helpers/NoMembership';
import { useMembership } from '../helpers/useMembership';
import { JoinMembership } from './JoinMembership';

/** A membership that the rider has found, and may join. */
export function JoinScreen({ id }: { id: string }) {
  useShownBackButton();
  const { membership, userMembership, isLoading, retry } = useMembership(id);

  return (
    <PageContainer loading={isLoading}>
      {membership ? (
        <JoinMembership membership={membership} userMembership={userMembership} />
      ) : (
        <NoMembership onRetry={retry} />
      )}
      <UniversalBackButton />
    </PageContainer>
  );
}
