import { useEffect, useState } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import type { PaymentCard } from '@/services/records';
import { storedText } from '@/services/storage/storage';
import { CloseButton } from '@/shell/components/CloseButton';
import ToastHost from '@/shell/ToastHost';
import { Column, Row, Text } from '@/theme';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type {
  CardChoice,
  CardSheet as Sheet,
  RetrievePaymentOptionSelection,
} from './CardSheet.types';
import { RiderCards } from './RiderCards';
import { TestCards } from './TestCards';

export const CardSheet: Sheet = ({
  visible,
  customerAdapter,
  headerTextForSelectionScreen,
  onResult,
}) => {
  const { t } = useAppTranslation();
  const [isAdding, setAdding] = useState(false);
  const choice = choiceOf(customerAdapter);

  useEffect(() => {
    if (visible) shownFor = customerAdapter;
  }, [visible, customerAdapter]);

  function finish(result: CardChoice) {
    setAdding(false);
    onResult(result);
  }
  const cancel = () => finish({ error: { code: 'Canceled', message: 'Canceled' } });

  return (
    <Modal visible={visible} transparent animationType="slide" onRequestClose={cancel}>
      <Pressable aria-hidden style={styles.around} onPress={cancel} />
      <Column style={styles.sheet}>
        <Row alignItems="center" paddingLeft={20} paddingRight={8} paddingVertical={8}>
          <Text flex={1} fontWeight={600} fontSize={16}>
            {isAdding ? t('addcard') : headerTextForSelectionScreen}
          </Text>
          <CloseButton onPress={cancel} />
        </Row>
        <ScrollView contentContainerStyle={styles.content}>
          {isAdding ? (
            <TestCards customerAdapter={customerAdapter} onEnd={() => setAdding(false)} />
          ) : (
            <RiderCards
              customerAdapter={customerAdapter}
              choice={choice}
              onAdd={() => setAdding(true)}
              onChoose={card => {
                void choice.write(card.id);
                finish(answerWith(card));
              }}
            />
          )}
        </ScrollView>
      </Column>
      <ToastHost />
    </Modal>
  );
};

/** Whose cards the sheet showed last. */
let shownFor: VelkaroCustomerAdapter | undefined;

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId => {
  if (shownFor?.customerId !== customerId) return {};
  const id = await choiceOf(shownFor).read();
  const card = id && (await shownFor.fetchPaymentMethods()).find(each => each.id === id);
  return card ? answerWith(card) : {};
};

const choiceOf = ({ customerId }: VelkaroCustomerAdapter) =>
  storedText(`card_sheet_choice_${customerId}`);

const answerWith = ({ id, card }: PaymentCard): CardChoice => ({
  paymentOption: { image: card?.brand ?? '', label: `•••• ${card?.last4 ?? ''}` },
  paymentMethod: { id, Card: { brand: card?.brand } },
});

const styles = StyleSheet.create({
  // A sheet that opens by itself puts the focus there.
  around: { flex: 1, outlineColor: 'transparent' },
  sheet: {
    maxHeight: '85%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.3)',
  },
  content: { gap: 10, paddingHorizontal: 20, paddingBottom: 24 },
});
