import { Pressable, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { formatMembershipPrice } from '@/offer';
import type { MembershipPrice } from '@/services/records';
import { Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { Section } from '../helpers/Section';

type PriceChoiceProps = {
  prices: readonly MembershipPrice[];
  currencyCode: string | null | undefined;
  chosenPriceId: string | undefined;
  onChoose: (priceId: string) => void;
  isSubscribed: boolean;
  isDisabled: boolean;
};

/** What a membership costs. Where there are several prices, the rider chooses one. */
export function PriceChoice({
  prices,
  currencyCode,
  chosenPriceId,
  onChoose,
  isSubscribed,
  isDisabled,
}: PriceChoiceProps) {
  const { t } = useAppTranslation();
  const onlyPrice = prices.length === 1 ? prices[0] : undefined;

  return (
    <Section title={t('planinformation')}>
      {onlyPrice ? (
        <Text look="headline">{formatMembershipPrice(onlyPrice, currencyCode)}</Text>
      ) : (
        <View accessibilityRole="radiogroup" style={styles.prices}>
          {prices.map(price => {
            const isChosen = price.id === chosenPriceId;
            return (
              <Pressable
                key={price.id}
                accessibilityRole="radio"
                aria-checked={isChosen}
                disabled={isDisabled}
                onPress={() => onChoose(price.id)}
                style={[styles.price, isChosen && styles.chosen]}
              >
                <Icon
                  name={isChosen ? 'radio-button-on' : 'radio-button-off'}
                  color={isChosen ? brand.teal : brand.pending}
                />
                <Text look="name" flex={1}>
                  {formatMembershipPrice(price, currencyCode)}
                </Text>
              </Pressable>
            );
          })}
        </View>
      )}
      <Text look="body">
        {t(
          isSubscribed
            ? 'youarecurrentlysubscribedtothismembership'
            : 'youarenotcurrentlysubscribedtothismembership',
        )}
      </Text>
    </Section>
  );
}

const styles = StyleSheet.create({
  prices: { gap: 12 },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: '#E0E5EA',
    borderRadius: 12,
  },
  chosen: { borderColor: brand.teal },
});
