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
  CardSheetComponent,
  CardSheetResult,
  RetrievePaymentOptionSelection,
} from './CardSheet.types';
import { RiderCards } from './RiderCards';
import { TestCards } from './TestCards';

/** The adapter of the latest sheet: `retrievePaymentOptionSelection` needs it to look up the cards. */
let lastShownAdapter: VelkaroCustomerAdapter | undefined;

export const CardSheet: CardSheetComponent = ({
  visible,
  customerAdapter,
  headerTextForSelectionScreen,
  onResult,
}) => {
  const { t } = useAppTranslation();
  const [isAdding, setAdding] = useState(false);
  const storedChoice = getStoredChoice(customerAdapter);

  useEffect(() => {
    if (visible) lastShownAdapter = customerAdapter;
  }, [visible, customerAdapter]);

  function closeWith(result: CardSheetResult) {
    setAdding(false);
    onResult(result);
  }

  function chooseCard(card: PaymentCard) {
    void storedChoice.write(card.id);
    closeWith(toSheetResult(card));
  }

  const cancel = () => closeWith({ error: { code: 'Canceled', message: 'Canceled' } });

  return (
    <Modal visible={visible} transparent animationType="slide" onRequestClose={cancel}>
      <Pressable aria-hidden style={styles.backdrop} onPress={cancel} />
      <Column style={styles.sheet}>
        <Row alignItems="center" paddingLeft={20} paddingRight={8} paddingVertical={8}>
          <Text flex={1} fontWeight={600} fontSize={16}>
            {isAdding ? t('addcard') : headerTextForSelectionScreen}
          </Text>
          <CloseButton onPress={cancel} />
        </Row>
        <ScrollView contentContainerStyle={styles.content}>
          {isAdding ? (
            <TestCards customerAdapter={customerAdapter} onClose={() => setAdding(false)} />
          ) : (
            <RiderCards
              customerAdapter={customerAdapter}
              storedChoice={storedChoice}
              onAdd={() => setAdding(true)}
              onChoose={chooseCard}
            />
          )}
        </ScrollView>
      </Column>
      <ToastHost />
    </Modal>
  );
};

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId => {
  if (lastShownAdapter?.customerId !== customerId) return {};
  const chosenId = await getStoredChoice(lastShownAdapter).read();
  if (!chosenId) return {};
  const cards = await lastShownAdapter.fetchPaymentMethods();
  const chosen = cards.find(({ id }) => id === chosenId);
  return chosen ? toSheetResult(chosen) : {};
};

/** The id of the card that the customer chose last, kept in the browser. */
const getStoredChoice = ({ customerId }: VelkaroCustomerAdapter) =>
  storedText(`card_sheet_choice_${customerId}`);

const toSheetResult = ({ id, card }: PaymentCard): CardSheetResult => ({
  paymentOption: { image: card?.brand ?? '', label: `•••• ${card?.last4 ?? ''}` },
  paymentMethod: { id, Card: { brand: card?.brand } },
});

const styles = StyleSheet.create({
  // Browsers may focus the backdrop when the sheet opens, and would draw a ring around it.
  backdrop: { flex: 1, outlineColor: 'transparent' },
  sheet: {
    maxHeight: '85%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.3)',
  },
  content: { gap: 10, paddingHorizontal: 20, paddingBottom: 24 },
});
