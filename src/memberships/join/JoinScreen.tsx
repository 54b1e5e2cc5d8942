import { useQuery } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { JoinMembership } from './JoinMembership';

/** A membership that the rider has found, and may join. */
export function JoinScreen({ id }: { id: string }) {
  const { t } = useAppTranslation();
  useShownBackButton();
  const procedures = useProcedures();
  const { data, isPending } = useQuery(
    procedures.membership.queryOptions({ query: { membership_id: id } }),
  );
  const membership = data?.data?.[0];

  return (
    <PageContainer loading={isPending}>
      {membership ? (
        <JoinMembership membership={membership} />
      ) : (
        <Column flex={1} alignItems="center" justifyContent="center" padding={24}>
          <Text color={brand.muted} fontSize={getResponsiveFontSize('medium')} textAlign="center">
            {t('membershipnotfound')}
          </Text>
        </Column>
      )}
      <UniversalBackButton />
    </PageContainer>
  );
}
