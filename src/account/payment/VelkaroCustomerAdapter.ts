import type { CustomerAdapter } from '@stripe/stripe-react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { NoAnswer } from '@/services/inTime';
import type { PaymentCard } from '@/services/records';
import { request } from '@/services/request';
import { settings } from '@/services/settings';

type CardProblem = { message: string; code: string };

/**
 * The rider's cards, for the card sheet. It refuses prepaid cards and keeps the last card on file.
 * The sheet of a phone would wait for ever if anything here threw, or answered without a card's id.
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
    return (await this.add(id)) ?? { id };
  }

  async detachPaymentMethod(id: string): Promise<PaymentCard> {
    return (await this.remove(id)) ?? { id };
  }

  /** Answers the card unless it is refused. */
  async add(paymentMethodId: string): Promise<PaymentCard | undefined> {
    try {
      const details = await this.look(paymentMethodId);
      if (!details.ok) {
        void Analytics.track('Payment Method Details Error', {
          timestamp: new Date().toISOString(),
        });
        return this.showError(
          'Failed to verify card details. Please try again.',
          'verification_failed',
        );
      }
      const card = details.json<PaymentCard>();
      if (card.card?.funding === 'prepaid') {
        return this.showError(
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
    } catch (error) {
      void Analytics.track('Payment Method Attach Error', failureDetails(error));
      return this.showError(
        error instanceof NoAnswer
          ? 'Connection error. Please check your internet and try again.'
          : 'Unable to add payment method. Please try again.',
        'network_error',
      );
    }
  }

  private async remove(paymentMethodId: string): Promise<PaymentCard | null | undefined> {
    try {
      const list = await this.look();
      if (!list.ok) {
        return this.showError('Unable to verify payment methods.', 'verification_failed');
      }
      if ((list.json<ProxyAnswer>().paymentMethods ?? []).length < 2) {
        return this.showError(
          'You must keep at least one payment method on file.',
          'last_payment_method',
        );
      }

      const reply = await callProxy(paymentMethodId, { method: 'DELETE', headers: json });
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
      const list = await this.look();
      if (list.ok) return list.json<ProxyAnswer>().paymentMethods ?? [];
    } catch (error) {
      void Analytics.track('Payment Method Fetch Error', failureDetails(error));
    }
    this.showError('Unable to fetch payment methods. Please try again.', 'fetch_failed');
    return [];
  }

  showError(message: string, code: string): undefined {
    this.onError?.({ message, code });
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
