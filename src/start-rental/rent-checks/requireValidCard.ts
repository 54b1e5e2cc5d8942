import { needsCard } from '@/offer/needsCard';
import { Analytics } from '@/services/analytics';
import type { PaymentCard } from '@/services/records';

import type { CheckServices, RentalDraft } from './rentalDraft.types';
import { validatePayment } from './validatePayment';

/** Blocks a rental that needs a card until the rider has chosen one that can pay. */
export async function requireValidCard(draft: RentalDraft, { fetchCards }: CheckServices) {
  if (!needsCard(draft.system)) return undefined;

  const cards = await fetchCards();
  const card = draft.card ?? draft.findDefaultCard(cards);
  trackCard({ ...draft, card }, cards);

  const { reason, paymentMethod } = validatePayment(cards, card?.id, new Date());
  if (reason) {
    trackInvalidCard({ ...draft, card }, paymentMethod, reason);
    return { show: 'invalid card', reason } as const;
  }
  if (!card?.label) return { show: 'card sheet' } as const;
  return { card };
}

function trackCard({ rider, unit, card }: RentalDraft, cards: readonly PaymentCard[]) {
  const { firstName, lastName, id, stripeCustomerId } = rider.metadata;
  void Analytics.track('Payment Method Selected', {
    user_id: id,
    user_phone: rider.phone,
    user_name: [firstName, lastName].join(' '),
    customer_id: stripeCustomerId,
    payment_method: card,
    hardware_id: unit.id,
    system_gid: unit.system_gid,
    // The event expects a query's result: its `data` is the server's answer, which holds the cards in `data`.
    resultData: { data: { data: cards } },
  });
}

function trackInvalidCard(
  { rider, unit, card }: RentalDraft,
  paymentMethod: PaymentCard | undefined,
  reason: string,
) {
  void Analytics.track('Payment Validation Failed', {
    user_id: rider.metadata.id,
    reason,
    payment_method_id: card?.id,
    payment_method_type: paymentMethod?.card?.funding,
    hardware_id: unit.id,
  });
}
