import type { PaymentCard } from '@/services/records';

export const PREPAID_REFUSED = 'Prepaid cards are not accepted. Please use a debit or credit card.';

/** Finds the chosen card, and the reason if it cannot pay for a rental. */
export function validatePayment(
  cards: readonly PaymentCard[],
  chosenId: string | undefined,
  now: Date,
) {
  if (!cards.length) {
    return { reason: 'No payment methods found on your account. Please add a payment method.' };
  }
  const paymentMethod = cards.find(({ id }) => id === chosenId);
  if (!paymentMethod) {
    return {
      reason: 'The selected payment method is no longer available. Please choose another card.',
    };
  }
  return { paymentMethod, reason: findCardFault(paymentMethod, now) };
}

function findCardFault({ card }: PaymentCard, now: Date) {
  if (!card) return 'Invalid payment method type. Please use a card payment method.';
  if (card.funding === 'prepaid') return PREPAID_REFUSED;

  // A card is valid until the end of its month.
  const { exp_year: year, exp_month: month } = card;
  const isOver = !!year && new Date(year, month ?? 12) <= now;
  return isOver ? 'This card has expired. Please update your payment method.' : undefined;
}
