import { PageContainer } from '@/shell/components/PageContainer';

import { MembershipDetailComponent } from './MembershipDetailComponent';

export function MembershipDetail({ id }: { id: string }) {
  return (
    <PageContainer>
      <MembershipDetailComponent membershipId={id} />
    </PageContainer>
  );
}
