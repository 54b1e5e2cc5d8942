import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { showToast } from '@/shell/toast';
import { Button, Text } from '@/theme';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import { CardRow } from './CardRow';

/** The sandbox recognises a test card by its kind, which is part of the card's id. */
const testCards = [
  { kind: 'visa', name: 'Visa •••• 4242', description: 'A good credit card' },
  { kind: 'mastercard', name: 'Mastercard •••• 4444', description: 'A good debit card' },
  { kind: 'prepaid', name: 'Visa •••• 5556', description: 'A prepaid card' },
  { kind: 'declined', name: 'Visa •••• 0002', description: 'A card that its bank declines' },
];

type TestCardsProps = { customerAdapter: VelkaroCustomerAdapter; onClose: () => void };

/** Adds one of the sandbox's test cards: in browsers, the app takes no real card numbers. */
export function TestCards({ customerAdapter, onClose }: TestCardsProps) {
  const { t } = useAppTranslation();
  const [isAdding, setAdding] = useState(false);

  async function addTestCard(kind: string) {
    setAdding(true);
    const card = await customerAdapter.addCard(`pm_${kind}_${Date.now()}`);
    setAdding(false);
    if (!card) return;
    showToast({ type: 'success', title: t('cardadded') });
    onClose();
  }

  return (
    <>
      <Text look="cardText" color="$color11">
        In a browser the sandbox lends you a card to try with.
      </Text>
      {testCards.map(({ kind, name, description }) => (
        <CardRow
          key={kind}
          name={name}
          description={description}
          disabled={isAdding}
          onPress={() => addTestCard(kind)}
        />
      ))}
      <Button backgroundColor="transparent" color="$color12" onPress={onClose}>
        {t('back')}
      </Button>
    </>
  );
}
