import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';

import { useAppTranslation } from '@/localisation';
import { BenefitsText, CardContent, MembershipText, VexoLogo, VexoLogoContainer } from '@/offer';
import { useProcedures } from '@/services/procedures';
import { settings } from '@/services/settings';
import { LinkText } from '@/shell/components/LinkText';
import { NotchedStepCard } from '@/steps';
import { Column, Row, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

type MembershipInfoDisplayProps = {
  membershipId: string;
  onLearnMore: () => void;
  /** The system's gid. */
  system_id?: string;
};

/** The membership that the rider uses for this rental. */
export function MembershipInfoDisplay({
  membershipId,
  onLearnMore,
  system_id,
}: MembershipInfoDisplayProps) {
  const { tc } = useAppTranslation();
  const procedures = useProcedures();
  const query = { limit: 1, membership_id: membershipId, system_id, status: 'active' } as const;
  const { data, isLoading } = useQuery(procedures.membership.queryOptions({ query }));
  const membership = data?.data?.[0];

  if (isLoading) {
    return (
      <NotchedStepCard>
        <CardContent>
          <Spinner size="large" color={brand.teal} />
        </CardContent>
      </NotchedStepCard>
    );
  }
  const isVexo = membershipId === settings.VEXO_ID;
  return (
    <NotchedStepCard>
      <Column padding={16} gap={4}>
        <Row alignItems="center">
          {isVexo ? (
            <VexoLogoContainer>
              <VexoLogo />
            </VexoLogoContainer>
          ) : (
            <Image
              source={membership?.logo_url ?? undefined}
              style={{ width: 32, height: 32, marginRight: 10 }}
            />
          )}
          <MembershipText>{tc('membershipInfo.membership')}</MembershipText>
        </Row>
        <BenefitsText>
          {isVexo ? tc('membershipInfoDisplay.free2HoursGuestPass') : membership?.name}
        </BenefitsText>
        {isVexo && (
          <LinkText accessibilityRole="button" onPress={onLearnMore}>
            {tc('button.learnMore')}
          </LinkText>
        )}
      </Column>
    </NotchedStepCard>
  );
}
