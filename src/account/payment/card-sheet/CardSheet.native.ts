import { CustomerSheet, type CustomerAdapter } from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { onScreensClosed } from '@/services/app-state';
import { settings } from '@/services/settings';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type {
  CardSheetComponent,
  CardSheetProps,
  CardSheetResult,
  RetrievePaymentOptionSelection,
} from './CardSheet.types';

/** The customer for whom Stripe's sheet was last initialized: the sheet knows only this customer's choice. */
let initializedCustomerId: string | undefined;

// Together with the screens, Stripe loses its sheet, and would never answer which card was chosen on it.
onScreensClosed(() => {
  initializedCustomerId = undefined;
});

export const CardSheet: CardSheetComponent = ({ visible, onResult, ...params }) => {
  const openSheet = useEffectEvent(async () => onResult(await presentSheet(params)));

  useEffect(() => {
    if (visible) void openSheet();
  }, [visible]);

  return null;
};

const canceled = { error: { code: 'Canceled', message: 'Canceled' } };

async function presentSheet({
  customerAdapter,
  ...params
}: Omit<CardSheetProps, 'visible' | 'onResult'>): Promise<CardSheetResult> {
  const { customerId } = customerAdapter;
  const { error } = await CustomerSheet.initialize({
    ...params,
    customerId,
    // Do not pass a `setupIntentClientSecret`: with it, Stripe adds cards without asking the adapter,
    // which refuses prepaid ones.
    customerAdapter: resolveLatestCalls(customerAdapter),
    merchantDisplayName: settings.MERCHANT_DISPLAY_NAME,
    style: 'alwaysLight',
    // The adapter refuses this removal, but has no way to tell the sheet so.
    allowsRemovalOfLastSavedPaymentMethod: false,
  });
  if (!error) initializedCustomerId = customerId;
  // While the app is in the background on iOS, `present()` shows no sheet and never resolves.
  if (AppState.currentState === 'background') return canceled;
  if (error) return { error };

  const result = await CustomerSheet.present();
  // Android closes the sheet when the rider returns by the app's icon. Stripe reports that as this error:
  // https://github.com/stripe/stripe-android/issues/13383
  const wasClosedByAndroid = result.error?.message === 'Failed to retrieve a CustomerSheetResult';
  return wasClosedByAndroid ? canceled : result;
}

/**
 * Resolves only the latest call of each method; earlier ones stay pending. Calls overlap when a loading
 * sheet is closed and opened again: if both resolved, @stripe/stripe-react-native 0.64 would crash on iPhones.
 */
function resolveLatestCalls(adapter: VelkaroCustomerAdapter): CustomerAdapter {
  return {
    fetchPaymentMethods: () => resolveIfLatest('fetch', adapter.fetchPaymentMethods()),
    attachPaymentMethod: id => resolveIfLatest('attach', adapter.attachPaymentMethod(id)),
    detachPaymentMethod: (id: string) => resolveIfLatest('detach', adapter.detachPaymentMethod(id)),
  };
}

const latestCalls: Record<string, unknown> = {};

async function resolveIfLatest<Result>(method: string, call: Promise<Result>) {
  latestCalls[method] = call;
  const result = await call;
  const neverResolved = new Promise<never>(() => {});
  return latestCalls[method] === call ? result : neverResolved;
}

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId =>
  initializedCustomerId === customerId ? CustomerSheet.retrievePaymentOptionSelection() : {};
