import { CustomerSheet, type CustomerAdapter } from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { settings } from '@/services/settings';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type { CardSheet as Sheet, RetrievePaymentOptionSelection } from './CardSheet.types';

const canceled = { error: { code: 'Canceled', message: 'Canceled' } };

export const CardSheet: Sheet = ({ visible, onResult, ...params }) => {
  const show = useEffectEvent(async () => {
    const { error } = await CustomerSheet.initialize({
      ...params,
      customerAdapter: answeringOnce(params.customerAdapter),
      // The set-up intent travels with the adapter. Given it here, the sheet would add cards behind
      // the adapter's back, prepaid ones as well.
      customerId: params.customerAdapter.customerId,
      merchantDisplayName: settings.MERCHANT_DISPLAY_NAME,
      style: 'alwaysLight',
      // The sheet cannot be told that a removal was refused.
      allowsRemovalOfLastSavedPaymentMethod: false,
    });
    if (!error) readyFor = params.customerAdapter.customerId;
    // An iPhone shows no sheet to a rider who has left the app meanwhile, and never says so.
    if (AppState.currentState === 'background') return onResult(canceled);
    const choice = error ? { error } : await CustomerSheet.present();
    // Android closes the sheet of a rider who comes back by the app's icon, and calls that a failure.
    const isTakenAway = choice.error?.message === 'Failed to retrieve a CustomerSheetResult';
    onResult(isTakenAway ? canceled : choice);
  });

  useEffect(() => {
    if (visible) void show();
  }, [visible]);

  return null;
};

/**
 * The card service takes every answer for one to its last question of that kind, and an iPhone ends
 * the app when a question gets two. So only the last is answered: a rider may close a sheet that
 * still loads and open it again, or remove one card right after another.
 */
function answeringOnce(adapter: VelkaroCustomerAdapter): CustomerAdapter {
  return {
    fetchPaymentMethods: () => ifLast('fetch', adapter.fetchPaymentMethods()),
    attachPaymentMethod: id => ifLast('attach', adapter.attachPaymentMethod(id)),
    detachPaymentMethod: (id: string) => ifLast('detach', adapter.detachPaymentMethod(id)),
  };
}

const lastAnswers: Record<string, unknown> = {};

async function ifLast<Answer>(question: string, answer: Promise<Answer>) {
  lastAnswers[question] = answer;
  const given = await answer;
  return lastAnswers[question] === answer ? given : new Promise<never>(() => {});
}

/** The card service answers for the customer whom its sheet was last made ready for. */
let readyFor: string | undefined;

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId =>
  readyFor === customerId ? CustomerSheet.retrievePaymentOptionSelection() : {};
