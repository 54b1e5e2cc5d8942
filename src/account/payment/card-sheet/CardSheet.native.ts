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
    onResult(error ? { error } : await CustomerSheet.present());
  });

  useEffect(() => {
    if (visible) void show();
  }, [visible]);

  return null;
};

export const retrievePaymentOptionSelection: RetrievePaymentOptionSelection = () =>
  CustomerSheet.retrievePaymentOptionSelection();
