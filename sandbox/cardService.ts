import { cardRecord } from './answers/records';
import { SandboxError } from './context';
import type { RawRestAnswers } from './rawRest.types';
import { type Card, findSignedInRider, type World } from './world';

/**
 * Cards that any rider can add. The second part of a payment method's id selects the card, the rest
 * makes the id unique: `pm_visa_1`, `pm_declined_x7`.
 */
const newCards = {
  visa: { brand: 'visa', last4: '4242', funding: 'credit' },
  mastercard: { brand: 'mastercard', last4: '4444', funding: 'debit' },
  prepaid: { brand: 'visa', last4: '5556', funding: 'prepaid' },
  declined: { brand: 'visa', last4: '0002', funding: 'credit' },
};

function newCard(id: string, now: Date): Card | undefined {
  const kind = id.split('_')[1] ?? '';
  if (!Object.hasOwn(newCards, kind)) return undefined;
  const card = newCards[kind as keyof typeof newCards];
  return { id, card: { ...card, exp_month: 12, exp_year: now.getFullYear() + 3 } };
}

function customerOf(world: World, customerId: string | undefined) {
  const rider = customerId && world.riders.find(each => each.stripeCustomerId === customerId);
  if (!rider) throw new SandboxError('No such customer', 'NOT_FOUND');
  return rider;
}

/** The app backend's access to the card service. */
export const cardService: RawRestAnswers = {
  'GET API /api/stripe/payment': ({ headers }, { world }) => ({
    paymentMethods: customerOf(world, headers.customerid).cards.map(cardRecord),
  }),

  'GET API /api/stripe/payment/:id'({ headers, path: { id = '' } }, { world, now }) {
    const customer = customerOf(world, headers.customerid);
    const card = customer.cards.find(each => each.id === id) ?? newCard(id, now);
    if (!card) throw new SandboxError('No such payment method', 'NOT_FOUND');
    return cardRecord(card);
  },

  'POST API /api/stripe/payment/:id'({ body, path: { id = '' } }, { world, now }) {
    const { customerId, phoneNumber, userToken } = (body ?? {}) as Record<string, unknown>;
    const rider = findSignedInRider(world, String(phoneNumber), String(userToken));
    if (!rider || rider.stripeCustomerId !== customerId) {
      throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
    }
    const savedCard = rider.cards.find(each => each.id === id);
    if (savedCard) return { paymentMethod: cardRecord(savedCard) };

    const card = newCard(id, now);
    if (!card) throw new SandboxError('No such payment method', 'BAD_REQUEST');
    if (id.startsWith('pm_declined')) {
      throw new SandboxError('Your card was declined.', 'PAYMENT_REQUIRED');
    }
    rider.cards.push(card);
    return { paymentMethod: card };
  },

  'DELETE API /api/stripe/payment/:id'({ path: { id } }, { world }) {
    for (const rider of world.riders) {
      const card = rider.cards.find(each => each.id === id);
      if (!card) continue;
      rider.cards = rider.cards.filter(each => each !== card);
      return { paymentMethod: cardRecord(card) };
    }
    throw new SandboxError('No such payment method', 'NOT_FOUND');
  },
};
