import { CustomerSheet } from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent } from 'react';

import { settings } from '@/services/settings';

import type { CardSheet as Sheet, RetrievePaymentOptionSelection } from './CardSheet.types';

export const CardSheet: Sheet = ({ visible, onResult, ...params }) => {
  const show = useEffectEvent(async () => {
    const { error } = await CustomerSheet.initialize({
      ...params,
      // The set-up intent travels with the adapter. Given it here, the sheet would add cards behind
      // the adapter's back, prepaid ones as well.
      customerId: params.customerAdapter.customerId,
      merchantDisplayName: settings.MERCHANT_DISPLAY_NAME,
      style: 'alwaysLight',
      // The sheet cannot be told that a removal was refused.
      allowsRemovalOfLastSavedPaymentMethod: false,
    });
    if (!error) readyFor = params.customerAdapter.customerId;
    onResult(error ? { error } : await CustomerSheet.present());
  });

  useEffect(() => {
    if (visible) void show();
  }, [visible]);

  return null;
};

/** The card service answers for the customer whom its sheet was last made ready for. */
let readyFor: string | undefined;

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = async customerId =>
  readyFor === customerId ? CustomerSheet.retrievePaymentOptionSelection() : {};
