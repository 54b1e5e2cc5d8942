import { useQuery } from '@tanstack/react-query';
import { Image } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { BenefitsText, CardContent, isOver, MembershipText, VexoLogoContainer } from '@/offer';
import { useProcedures, withPartner } from '@/services/procedures';
import type { Membership, UserMembership } from '@/services/records';
import { settings } from '@/services/settings';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { StepText } from '@/steps/cards/stepTexts';
import { ToggleIcon } from '@/steps/kit';
import { Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { OnlyVexoStep } from './OnlyVexoStep';

type MembershipInfoProps = {
  /** The system's gid. */
  system_id: string | undefined;
  membershipId: string | undefined;
  /** The network's membership gives something here. */
  systemHasVexoAsPerk: boolean;
  hasVexo: boolean;
  /** The network's membership, if it is sold to this rider. */
  networkOffer: Membership | undefined;
  benefits: string;
  /** Gets nothing when the rider drops the choice. */
  handleMembershipPress: (membershipId: string | undefined) => void;
  onLearnMore: () => void;
};

/** On which of the rider's memberships the rental runs; one at a time. */
export function MembershipInfo({
  system_id,
  membershipId,
  systemHasVexoAsPerk,
  hasVexo,
  networkOffer,
  benefits,
  handleMembershipPress,
  onLearnMore,
}: MembershipInfoProps) {
  const { tc } = useAppTranslation();
  const procedures = useProcedures();
  const { data, isLoading } = useQuery(
    procedures.userMembership.queryOptions({
      query: withPartner({ limit: 5, system_id, status: 'active' }),
    }),
  );
  const others = (data?.data ?? []).filter(
    held => held.membership?.id !== settings.VEXO_ID && !isOver(held),
  );
  const isVexoSelected = membershipId === settings.VEXO_ID;
  const press = (id: string | undefined) =>
    handleMembershipPress(id === membershipId ? undefined : id);

  return (
    <>
      {isLoading && !isVexoSelected && (
        <NotchedStepCard notchPosition={topRight}>
          <CardContent>
            <StepText>{tc('membershipInfo.loadingMemberships')}</StepText>
            <Spinner size="large" color={brand.teal} />
          </CardContent>
        </NotchedStepCard>
      )}
      {others.map(held => (
        <MembershipCard
          key={held.id}
          membership={held.membership}
          isSelected={!!membershipId && held.membership?.id === membershipId}
          onPress={() => press(held.membership?.id)}
          isOneOfTwo={systemHasVexoAsPerk}
        />
      ))}
      {systemHasVexoAsPerk && (
        <OnlyVexoStep
          benefits={benefits}
          hasVexo={hasVexo}
          offer={networkOffer}
          isVexoSelected={isVexoSelected}
          handleVexoMembershipToggle={() => press(settings.VEXO_ID)}
          onLearnMore={onLearnMore}
        />
      )}
    </>
  );
}

const topRight = { vertical: 'top', horizontal: 'right', offset: 30 } as const;

type MembershipCardProps = {
  membership: UserMembership['membership'];
  isSelected: boolean;
  onPress: () => void;
  /** The network's membership follows as another choice. */
  isOneOfTwo: boolean;
};

function MembershipCard({ membership, isSelected, onPress, isOneOfTwo }: MembershipCardProps) {
  const { tc } = useAppTranslation();
  const logo = membership?.logo_url;
  return (
    <>
      <NotchedStepCard notchPosition={topRight} borderColor={isSelected ? brand.green : brand.teal}>
        <CardContent accessible={false} onPress={onPress}>
          <Row flex={1} alignItems="center">
            {!!logo && (
              <VexoLogoContainer>
                <Image source={{ uri: logo }} style={{ width: 32, height: 32 }} />
              </VexoLogoContainer>
            )}
            <MembershipText>{tc('membershipInfo.membership')}</MembershipText>
            <BenefitsText flex={1}>{membership?.name}</BenefitsText>
          </Row>
          <ToggleIcon
            accessibilityLabel={membership?.name ?? ''}
            selected={isSelected}
            onPress={onPress}
          />
        </CardContent>
      </NotchedStepCard>
      {isOneOfTwo && (
        <Text color={brand.muted} fontSize={11} textAlign="center" marginTop={-8} marginBottom={8}>
          {tc('membershipInfo.or')}
        </Text>
      )}
    </>
  );
}
