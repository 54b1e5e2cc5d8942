import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import {
  BenefitsText,
  CardContent,
  formatMembershipPrice,
  MembershipText,
  VexoLogo,
  VexoLogoContainer,
} from '@/offer';
import type { Membership } from '@/services/records';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { ToggleIcon } from '@/steps/kit';
import { Column, nativeDriver, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

const YEAR_SECONDS = 365 * 24 * 3_600;

type OnlyVexoStepProps = {
  benefits: string;
  hasVexo: boolean;
  /** Undefined if the rider cannot buy vexo: for members, and while the payment of a renewal is pending. */
  offer: Membership | undefined;
  isVexoSelected: boolean;
  handleVexoMembershipToggle: () => void;
  onLearnMore: () => void;
};

/** The vexo membership: members select it for the rental, others join it. */
export function OnlyVexoStep({
  benefits,
  hasVexo,
  offer,
  isVexoSelected,
  handleVexoMembershipToggle,
  onLearnMore,
}: OnlyVexoStepProps) {
  const { t } = useAppTranslation();

  return (
    <NotchedStepCard
      notchPosition={{ vertical: 'top', horizontal: 'right', offset: 30 }}
      borderColor={isVexoSelected ? brand.green : brand.teal}
    >
      <CardContent accessible={false} onPress={handleVexoMembershipToggle}>
        <Column flex={1}>
          <Row alignItems="center">
            <VexoLogoContainer>
              <VexoLogo />
            </VexoLogoContainer>
            <Row flexShrink={1} alignItems="center" flexWrap="wrap">
              <MembershipText>MEMBERSHIP:</MembershipText>
              {offer && <Price offer={offer} />}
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
              color={brand.secondaryText}
              fontWeight={500}
              fontStyle="italic"
              fontSize={11}
              textDecorationLine="underline"
            >
              Learn More
            </Text>
          </Pressable>
        </Column>
        {hasVexo && (
          <ToggleIcon
            accessibilityLabel={benefits}
            selected={isVexoSelected}
            onPress={handleVexoMembershipToggle}
          />
        )}
        {offer && <JoinButton isSelected={isVexoSelected} onPress={handleVexoMembershipToggle} />}
        {!hasVexo && !offer && <Text look="note">{t('pending')}</Text>}
      </CardContent>
    </NotchedStepCard>
  );
}

/** The price that the rider pays. The usual one comes with a higher price crossed out before it. */
function Price({ offer: { prices, currency_code } }: { offer: Membership }) {
  const price = prices?.[0];
  if (!price) return null;
  const isUsualPrice =
    price.price === 99 && price.interval === YEAR_SECONDS && (currency_code || 'USD') === 'USD';
  return (
    <Row alignItems="center" gap={6}>
      {isUsualPrice && (
        // Hidden from screen readers, which do not say that it is crossed out.
        <Text aria-hidden color="#888" fontSize={10} textDecorationLine="line-through">
          $120/year
        </Text>
      )}
      <Text color={brand.text} fontWeight={700} fontSize={12}>
        {isUsualPrice ? '$99/year' : formatMembershipPrice(price, currency_code)}
      </Text>
    </Row>
  );
}

function JoinButton({ isSelected, onPress }: { isSelected: boolean; onPress: () => void }) {
  const [scale] = useState(() => new Animated.Value(0.9));

  useEffect(() => {
    scale.setValue(0.9);
    Animated.spring(scale, { toValue: 1, friction: 4, tension: 120, ...nativeDriver }).start();
  }, [scale, isSelected]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={onPress}
        style={[styles.join, isSelected && { backgroundColor: brand.green }]}
      >
        <Text color="white" fontWeight={600} fontSize={12} numberOfLines={1} adjustsFontSizeToFit>
          {isSelected ? '✓ Joined' : '+ Join'}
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
    backgroundColor: brand.membershipOffer,
  },
});
