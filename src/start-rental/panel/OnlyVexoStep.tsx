import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import {
  BenefitsText,
  describePrice,
  MembershipText,
  StepButton,
  VexoLogo,
  VexoLogoContainer,
} from '@/offer';
import { formatCurrency } from '@/services/format';
import type { Membership } from '@/services/records';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { ToggleIcon } from '@/steps/kit';
import { Column, nativeDriver, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

const YEAR_SECONDS = 365 * 24 * 3_600;

type OnlyVexoStepProps = {
  benefits: string;
  /** The rider holds the membership; others are offered it. */
  hasVexo: boolean;
  /** As it is sold. */
  network: Membership | undefined;
  isVexoSelected: boolean;
  handleVexoMembershipToggle: () => void;
  onLearnMore: () => void;
};

/** The network's membership, to join or to rent with. */
export function OnlyVexoStep({
  benefits,
  hasVexo,
  network,
  isVexoSelected,
  handleVexoMembershipToggle,
  onLearnMore,
}: OnlyVexoStepProps) {
  return (
    <NotchedStepCard
      notchPosition={{ vertical: 'top', horizontal: 'right', offset: 30 }}
      borderColor={isVexoSelected ? brand.green : brand.teal}
    >
      <StepButton accessible={false} onPress={handleVexoMembershipToggle}>
        <Column flex={1}>
          <Row alignItems="center">
            <VexoLogoContainer>
              <VexoLogo />
            </VexoLogoContainer>
            <Row flexShrink={1} alignItems="center" flexWrap="wrap">
              <MembershipText>MEMBERSHIP:</MembershipText>
              {!hasVexo && <Price network={network} />}
            </Row>
          </Row>
          <BenefitsText>{benefits}</BenefitsText>
          <Pressable
            accessibilityRole="link"
            hitSlop={12}
            onPress={onLearnMore}
            style={styles.link}
          >
            <Text
              color={brand.muted}
              fontWeight={500}
              fontStyle="italic"
              fontSize={11}
              textDecorationLine="underline"
            >
              Learn More
            </Text>
          </Pressable>
        </Column>
        {hasVexo ? (
          <ToggleIcon
            accessibilityLabel={benefits}
            selected={isVexoSelected}
            onPress={handleVexoMembershipToggle}
          />
        ) : (
          <JoinButton isJoined={isVexoSelected} onPress={handleVexoMembershipToggle} />
        )}
      </StepButton>
    </NotchedStepCard>
  );
}

/** The first price is the one that is charged. Where it is not the usual one, it is told as it is. */
function Price({ network }: Pick<OnlyVexoStepProps, 'network'>) {
  const charged = network?.prices?.[0];
  const amount = formatCurrency(charged?.price, network?.currency_code);
  const isUsual = !charged || (amount === '$99.00' && charged.interval === YEAR_SECONDS);
  return (
    <Row alignItems="center" gap={6}>
      {isUsual && (
        // Read aloud, it would be a second price.
        <Text aria-hidden color="#888" fontSize={10} textDecorationLine="line-through">
          $120/year
        </Text>
      )}
      <Text color={brand.ink} fontWeight={700} fontSize={12}>
        {isUsual ? '$99/year' : describePrice(charged, network?.currency_code)}
      </Text>
    </Row>
  );
}

function JoinButton({ isJoined, onPress }: { isJoined: boolean; onPress: () => void }) {
  const [scale] = useState(() => new Animated.Value(0.9));

  useEffect(() => {
    scale.setValue(0.9);
    Animated.spring(scale, { toValue: 1, friction: 4, tension: 120, ...nativeDriver }).start();
  }, [scale, isJoined]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={onPress}
        style={[styles.join, isJoined && { backgroundColor: brand.green }]}
      >
        <Text color="white" fontWeight={600} fontSize={12} numberOfLines={1}>
          {isJoined ? '✓ Joined' : '+ Join'}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  join: {
    maxWidth: 85,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: '#FF6B6B',
  },
});
