import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { toTitleCase } from '@/services/format';
import type { PaymentCard } from '@/services/records';
import type { Stored } from '@/services/storage/storage';
import { Button, Icon, Row, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import { CardRow } from './CardRow';

type RiderCardsProps = {
  customerAdapter: VelkaroCustomerAdapter;
  /** The id of the card that the rider chose last. */
  storedChoice: Stored<string>;
  onChoose: (card: PaymentCard) => void;
  onAdd: () => void;
};

export function RiderCards({ customerAdapter, storedChoice, onChoose, onAdd }: RiderCardsProps) {
  const { t } = useAppTranslation();
  const [removingId, setRemovingId] = useState<string>();
  const { data, refetch } = useQuery({
    queryKey: ['card sheet', customerAdapter.customerId],
    queryFn: async () => ({
      cards: await customerAdapter.fetchPaymentMethods(),
      chosenId: await storedChoice.read(),
    }),
    gcTime: 0,
  });
  if (!data) return <Spinner size="large" color={brand.teal} />;

  async function removeCard(id: string) {
    setRemovingId(id);
    await customerAdapter.detachPaymentMethod(id);
    // Refetch the cards, because the adapter does not return whether it removed this one.
    await refetch();
    setRemovingId(undefined);
  }

  return (
    <>
      {data.cards.map(paymentMethod => {
        const { id, card } = paymentMethod;
        const name = `${toTitleCase(card?.brand) ?? t('creditcard')} •••• ${card?.last4}`;
        return (
          <Row key={id} alignItems="center" gap={4}>
            <CardRow
              name={name}
              description={`${card?.exp_month}/${card?.exp_year}`}
              isChosen={id === data.chosenId}
              onPress={() => onChoose(paymentMethod)}
            />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${t('delete')} ${name}`}
              disabled={!!removingId}
              onPress={() => removeCard(id)}
              style={styles.remove}
            >
              {removingId === id ? <Spinner /> : <Icon name="trash-outline" color="$color11" />}
            </Pressable>
          </Row>
        );
      })}
      <Button onPress={onAdd}>{t('addcard')}</Button>
    </>
  );
}

const styles = StyleSheet.create({
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
