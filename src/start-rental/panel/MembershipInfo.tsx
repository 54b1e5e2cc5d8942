import { useQuery } from '@tanstack/react-query';
import { Fragment } from 'react';
import { Image } from 'react-native';

import { useAppTranslation } from '@/localisation';
import {
  BenefitsText,
  CardContent,
  isMembershipOver,
  MembershipText,
  VexoLogoContainer,
} from '@/offer';
import { useProcedures, withPartner } from '@/services/procedures';
import type { Membership, UserMembership } from '@/services/records';
import { settings } from '@/services/settings';
import { useSingleTap } from '@/shell/components/useSingleTap';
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
  /** The vexo membership has a perk in this system. */
  systemHasVexoAsPerk: boolean;
  hasVexo: boolean;
  /** Undefined if the rider cannot buy the vexo membership. */
  vexoOffer: Membership | undefined;
  benefits: string;
  /** Called with undefined when the rider deselects a membership. */
  handleMembershipPress: (membershipId: string | undefined) => void;
  onLearnMore: () => void;
};

/** Lets the rider choose one membership for the rental, or none. */
export function MembershipInfo({
  system_id,
  membershipId,
  systemHasVexoAsPerk,
  hasVexo,
  vexoOffer,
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
  const otherMemberships = (data?.data ?? []).filter(
    held => held.membership?.id !== settings.VEXO_ID && !isMembershipOver(held),
  );
  const isVexoSelected = membershipId === settings.VEXO_ID;
  const toggle = (id: string | undefined) =>
    handleMembershipPress(id === membershipId ? undefined : id);
  const handleVexoPress = useSingleTap(() => toggle(settings.VEXO_ID));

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
      {otherMemberships.map(({ id, membership }) => (
        <Fragment key={id}>
          <MembershipCard
            membership={membership}
            isSelected={!!membershipId && membership?.id === membershipId}
            onPress={() => toggle(membership?.id)}
          />
          {systemHasVexoAsPerk && (
            <Text
              color={brand.secondaryText}
              fontSize={11}
              textAlign="center"
              marginTop={-8}
              marginBottom={8}
            >
              {tc('membershipInfo.or')}
            </Text>
          )}
        </Fragment>
      ))}
      {systemHasVexoAsPerk && (
        <OnlyVexoStep
          benefits={benefits}
          hasVexo={hasVexo}
          offer={vexoOffer}
          isVexoSelected={isVexoSelected}
          handleVexoMembershipToggle={handleVexoPress}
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
};

function MembershipCard({ membership, isSelected, onPress }: MembershipCardProps) {
  const { tc } = useAppTranslation();
  const logo = membership?.logo_url;
  const handlePress = useSingleTap(onPress);
  return (
    <NotchedStepCard notchPosition={topRight} borderColor={isSelected ? brand.green : brand.teal}>
      <CardContent accessible={false} onPress={handlePress}>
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
          onPress={handlePress}
        />
      </CardContent>
    </NotchedStepCard>
  );
}
