import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { showToast } from '@/shell/toast';
import { Button, Text } from '@/theme';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import { CardRow } from './CardRow';

/** The sandbox's card service knows these by the second word of their id. */
const testCards = [
  { kind: 'visa', name: 'Visa •••• 4242', about: 'A good credit card' },
  { kind: 'mastercard', name: 'Mastercard •••• 4444', about: 'A good debit card' },
  { kind: 'prepaid', name: 'Visa •••• 5556', about: 'A prepaid card' },
  { kind: 'declined', name: 'Visa •••• 0002', about: 'A card that its bank declines' },
];

type TestCardsProps = { customerAdapter: VelkaroCustomerAdapter; onEnd: () => void };

/** No browser form may take a real card's number, so riders here add a card to try with. */
export function TestCards({ customerAdapter, onEnd }: TestCardsProps) {
  const { t } = useAppTranslation();
  const [isAdding, setAdding] = useState(false);

  async function add(kind: string) {
    setAdding(true);
    const card = await customerAdapter.add(`pm_${kind}_${Date.now()}`);
    setAdding(false);
    if (!card) return;
    showToast({ type: 'success', title: t('cardadded') });
    onEnd();
  }

  return (
    <>
      <Text look="cardText" color="$color11">
        In a browser the sandbox lends you a card to try with.
      </Text>
      {testCards.map(({ kind, name, about }) => (
        <CardRow
          key={kind}
          name={name}
          about={about}
          disabled={isAdding}
          onPress={() => add(kind)}
        />
      ))}
      <Button backgroundColor="transparent" color="$color12" onPress={onEnd}>
        {t('back')}
      </Button>
    </>
  );
}
