import { CustomerSheet, type CustomerAdapter } from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { settings } from '@/services/settings';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type { CardSheet as Sheet, RetrievePaymentOptionSelection } from './CardSheet.types';

const canceled = { error: { code: 'Canceled', message: 'Canceled' } };

export const CardSheet: Sheet = ({ visible, onResult, ...params }) => {
  const openSheet = useEffectEvent(async () => {
    const { error } = await CustomerSheet.initialize({
      ...params,
      customerAdapter: answerLatestCalls(params.customerAdapter),
      // Leave `setupIntentClientSecret` out: with it, Stripe adds cards without asking the adapter,
      // which refuses prepaid ones.
      customerId: params.customerAdapter.customerId,
      merchantDisplayName: settings.MERCHANT_DISPLAY_NAME,
      style: 'alwaysLight',
      // The adapter refuses this removal, but has no way to tell the sheet so.
      allowsRemovalOfLastSavedPaymentMethod: false,
    });
    if (!error) initializedCustomerId = params.customerAdapter.customerId;
    // On an iPhone in the background, `present()` shows no sheet and never resolves.
    if (AppState.currentState === 'background') return onResult(canceled);
    const result = error ? { error } : await CustomerSheet.present();
    // Android closes the sheet when the rider returns by the app's icon, and Stripe reports this error.
    const wasClosedByAndroid = result.error?.message === 'Failed to retrieve a CustomerSheetResult';
    onResult(wasClosedByAndroid ? canceled : result);
  });

  useEffect(() => {
    if (visible) void openSheet();
  }, [visible]);

  return null;
};

/**
 * Answers only the latest call of each method. When a loading sheet is closed and opened again, calls
 * overlap, and @stripe/stripe-react-native 0.64 crashes on iPhones if the older one is answered too.
 */
function answerLatestCalls(adapter: VelkaroCustomerAdapter): CustomerAdapter {
  return {
    fetchPaymentMethods: () => ifLatest('fetch', adapter.fetchPaymentMethods()),
    attachPaymentMethod: id => ifLatest('attach', adapter.attachPaymentMethod(id)),
    detachPaymentMethod: (id: string) => ifLatest('detach', adapter.detachPaymentMethod(id)),
  };
}

const latestCalls: Record<string, unknown> = {};

async function ifLatest<Answer>(method: string, call: Promise<Answer>) {
  latestCalls[method] = call;
  const answer = await call;
  const neverResolved = new Promise<never>(() => {});
  return latestCalls[method] === call ? answer : neverResolved;
}

/** The customer whose choice `CustomerSheet.retrievePaymentOptionSelection()` answers. */
let initializedCustomerId: string | undefined;

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId =>
  initializedCustomerId === customerId ? CustomerSheet.retrievePaymentOptionSelection() : {};
