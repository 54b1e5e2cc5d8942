import type { CustomerAdapter } from '@stripe/stripe-react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import type { PaymentCard } from '@/services/records';
import { request } from '@/services/request';
import { settings } from '@/services/settings';
import { NoAnswerError } from '@/services/withTimeout';

type CardProblem = { message: string; code: string };

/**
 * Lists, adds and removes the rider's cards for Stripe's card sheet. Refuses prepaid cards, and to remove the
 * last card. After a refusal or an error, adding and removing return a card with only an id: if they threw,
 * the sheet of @stripe/stripe-react-native 0.64 would wait forever.
 */
export class VelkaroCustomerAdapter implements CustomerAdapter {
  constructor(
    readonly customerId: string,
    readonly phoneNumber: string,
    readonly userToken: string,
    readonly setupIntentId?: string,
    readonly onError?: (problem: CardProblem) => void,
  ) {}

  async attachPaymentMethod(id: string): Promise<PaymentCard> {
    return (await this.addCard(id)) ?? { id };
  }

  async detachPaymentMethod(id: string): Promise<PaymentCard> {
    return (await this.removeCard(id)) ?? { id };
  }

  /** Resolves to undefined when the card is refused. */
  async addCard(paymentMethodId: string): Promise<PaymentCard | undefined> {
    try {
      const card = await this.fetchAcceptedCard(paymentMethodId);
      return card && (await this.attachToCustomer(paymentMethodId, card));
    } catch (error) {
      void Analytics.track('Payment Method Attach Error', failureDetails(error));
      return this.showError(
        error instanceof NoAnswerError
          ? 'Connection error. Please check your internet and try again.'
          : 'Unable to add payment method. Please try again.',
        'network_error',
      );
    }
  }

  /** Looks up the new card, and refuses one that is prepaid or unknown to Stripe. */
  private async fetchAcceptedCard(paymentMethodId: string) {
    const reply = await this.requestCards(paymentMethodId);
    if (!reply.ok) {
      const timestamp = new Date().toISOString();
      void Analytics.track('Payment Method Details Error', { timestamp });
      return this.showError(
        'Failed to verify card details. Please try again.',
        'verification_failed',
      );
    }
    const paymentMethod = reply.json<PaymentCard>();
    if (paymentMethod.card?.funding !== 'prepaid') return paymentMethod;
    return this.showError(
      'Prepaid cards are not accepted. Please use a debit or credit card.',
      'prepaid_not_allowed',
    );
  }

  /** Resolves to the card in the server's reply or, if that has none, to the one looked up before. */
  private async attachToCustomer(paymentMethodId: string, lookedUp: PaymentCard) {
    const { customerId, phoneNumber, userToken, setupIntentId } = this;
    const reply = await callProxy(paymentMethodId, {
      method: 'POST',
      headers: jsonHeaders,
      body: JSON.stringify({ customerId, phoneNumber, userToken, setupIntentId }),
    });
    const answer = reply.json<ProxyAnswer>();
    if (reply.ok) return answer.paymentMethod ?? lookedUp;

    void Analytics.track('Payment Method Attach Error', failureDetails(JSON.stringify(answer)));
    if (reply.status === 402) {
      return this.showError(
        'Your card was declined. Please try a different card.',
        'card_declined',
      );
    }
    if (reply.status === 400) {
      return this.showError(
        answer.message || 'Invalid card information. Please check and try again.',
        'invalid_card',
      );
    }
    return this.showError('Failed to add payment method. Please try again.', 'attach_failed');
  }

  private async removeCard(paymentMethodId: string) {
    try {
      const list = await this.requestCards();
      if (!list.ok) {
        return this.showError('Unable to verify payment methods.', 'verification_failed');
      }
      const cards = list.json<ProxyAnswer>().paymentMethods ?? [];
      if (cards.length < 2) {
        return this.showError(
          'You must keep at least one payment method on file.',
          'last_payment_method',
        );
      }

      const reply = await callProxy(paymentMethodId, { method: 'DELETE', headers: jsonHeaders });
      const { paymentMethod, message } = reply.json<ProxyAnswer>();
      if (reply.ok) return paymentMethod;
      return this.showError(message || 'Failed to remove payment method.', 'removal_failed');
    } catch (error) {
      void Analytics.track('Payment Method Detach Error', failureDetails(error));
      return this.showError('Unable to remove payment method. Please try again.', 'unknown_error');
    }
  }

  async fetchPaymentMethods(): Promise<PaymentCard[]> {
    try {
      const list = await this.requestCards();
      if (list.ok) return list.json<ProxyAnswer>().paymentMethods ?? [];
    } catch (error) {
      void Analytics.track('Payment Method Fetch Error', failureDetails(error));
    }
    this.showError('Unable to fetch payment methods. Please try again.', 'fetch_failed');
    return [];
  }

  /** Returns undefined, so that callers can return that instead of a card. */
  showError(message: string, code: string): undefined {
    this.onError?.({ message, code });
  }

  /** Asks for one card or, without an id, for all of the customer's. */
  private requestCards(paymentMethodId = '') {
    return callProxy(paymentMethodId, { headers: { ...jsonHeaders, customerId: this.customerId } });
  }
}

const jsonHeaders = { 'Content-Type': 'application/json' };

type ProxyAnswer = {
  paymentMethods?: PaymentCard[] | null;
  paymentMethod?: PaymentCard | null;
  message?: string | null;
};

/** Sends a request to the platform's server, which passes it on to Stripe. */
async function callProxy(paymentMethodId: string, options: RequestInit) {
  const path = paymentMethodId && `/${encodeURIComponent(paymentMethodId)}`;
  const reply = await request(`${settings.API_URL}/api/stripe/payment${path}`, options);
  // Unlike the reply's own `json()`, this does not report an unreadable answer as a lost connection.
  return { ...reply, json: <Answer>() => JSON.parse(reply.text) as Answer };
}
