import type { CustomerAdapter } from '@stripe/stripe-react-native';

import { Analytics } from '@/services/analytics';
import { failureDetails } from '@/services/analytics/failureDetails';
import { NoAnswer } from '@/services/inTime';
import type { PaymentCard } from '@/services/records';
import { request } from '@/services/request';
import { settings } from '@/services/settings';

type CardProblem = { message: string; code: string };

/** Empty when the card was refused: the card sheet knows no other way to hear "no". */
type CardOrNothing = Partial<PaymentCard>;

/**
 * The rider's cards, for the card sheet. It refuses prepaid cards and keeps the last card on file.
 * Nothing here throws, for the sheet of a phone would then wait for ever.
 */
export class VelkaroCustomerAdapter implements CustomerAdapter {
  constructor(
    readonly customerId: string,
    readonly phoneNumber: string,
    readonly userToken: string,
    readonly setupIntentId?: string,
    readonly onError?: (problem: CardProblem) => void,
  ) {}

  async attachPaymentMethod(paymentMethodId: string): Promise<CardOrNothing> {
    try {
      const details = await this.look(paymentMethodId);
      if (!details.ok) {
        void Analytics.track('Payment Method Details Error', {
          timestamp: new Date().toISOString(),
        });
        return this.refuse(
          'Failed to verify card details. Please try again.',
          'verification_failed',
        );
      }
      const card = details.json<PaymentCard>();
      if (card.card?.funding === 'prepaid') {
        return this.refuse(
          'Prepaid cards are not accepted. Please use a debit or credit card.',
          'prepaid_not_allowed',
        );
      }

      const { customerId, phoneNumber, userToken, setupIntentId } = this;
      const reply = await callProxy(paymentMethodId, {
        method: 'POST',
        headers: json,
        body: JSON.stringify({ customerId, phoneNumber, userToken, setupIntentId }),
      });
      const answer = reply.json<ProxyAnswer>();
      if (reply.ok) return answer.paymentMethod ?? card;

      void Analytics.track('Payment Method Attach Error', failureDetails(JSON.stringify(answer)));
      if (reply.status === 402) {
        return this.refuse('Your card was declined. Please try a different card.', 'card_declined');
      }
      if (reply.status === 400) {
        return this.refuse(
          answer.message || 'Invalid card information. Please check and try again.',
          'invalid_card',
        );
      }
      return this.refuse('Failed to add payment method. Please try again.', 'attach_failed');
    } catch (error) {
      void Analytics.track('Payment Method Attach Error', failureDetails(error));
      return this.refuse(
        error instanceof NoAnswer
          ? 'Connection error. Please check your internet and try again.'
          : 'Unable to add payment method. Please try again.',
        'network_error',
      );
    }
  }

  async detachPaymentMethod(paymentMethodId: string): Promise<CardOrNothing> {
    try {
      const list = await this.look();
      if (!list.ok) {
        return this.refuse('Unable to verify payment methods.', 'verification_failed');
      }
      if ((list.json<ProxyAnswer>().paymentMethods ?? []).length < 2) {
        return this.refuse(
          'You must keep at least one payment method on file.',
          'last_payment_method',
        );
      }

      const reply = await callProxy(paymentMethodId, { method: 'DELETE', headers: json });
      const { paymentMethod, message } = reply.json<ProxyAnswer>();
      if (reply.ok) return paymentMethod ?? {};
      return this.refuse(message || 'Failed to remove payment method.', 'removal_failed');
    } catch (error) {
      void Analytics.track('Payment Method Detach Error', failureDetails(error));
      return this.refuse('Unable to remove payment method. Please try again.', 'unknown_error');
    }
  }

  async fetchPaymentMethods(): Promise<PaymentCard[]> {
    try {
      const list = await this.look();
      if (list.ok) return list.json<ProxyAnswer>().paymentMethods ?? [];
    } catch (error) {
      void Analytics.track('Payment Method Fetch Error', failureDetails(error));
    }
    this.showError('Unable to fetch payment methods. Please try again.', 'fetch_failed');
    return [];
  }

  showError(message: string, code: string) {
    this.onError?.({ message, code });
  }

  private refuse(message: string, code: string): CardOrNothing {
    this.showError(message, code);
    return {};
  }

  /** At one card, or at all that the customer has. */
  private look(paymentMethodId = '') {
    return callProxy(paymentMethodId, { headers: { ...json, customerId: this.customerId } });
  }
}

const json = { 'Content-Type': 'application/json' };

type ProxyAnswer = {
  paymentMethods?: PaymentCard[] | null;
  paymentMethod?: PaymentCard | null;
  message?: string | null;
};

/** One request to the app's own door to the card service. */
async function callProxy(paymentMethodId: string, options: RequestInit) {
  const path = paymentMethodId && `/${encodeURIComponent(paymentMethodId)}`;
  const reply = await request(`${settings.API_URL}/api/stripe/payment${path}`, options);
  // An answer that makes no sense is no lost connection here.
  return { ...reply, json: <Answer>() => JSON.parse(reply.text) as Answer };
}
