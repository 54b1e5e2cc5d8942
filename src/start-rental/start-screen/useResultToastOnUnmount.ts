import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { formatUnitName } from '@/services/format';
import { showToast } from '@/shell/toast';

import type { useStartRental } from '../runner/useStartRental';

type Start = ReturnType<typeof useStartRental>;

/**
 * Shows a toast with the result of the start if the start screen unmounts while another screen covers it:
 * a rider who goes home from that other screen has not seen the result yet.
 */
export function useResultToastOnUnmount(params: StartRentalParams, start: Start) {
  const isFocused = useIsFocused();

  const showResult = useEffectEvent(() => {
    const result = describeResult(start);
    // While it is focused, the start screen shows the result itself.
    if (isFocused || !result) return;
    const product = start.rental?.hardware?.hardware_product_name ?? params.hardware_product_name;
    const title = `${formatUnitName(product, params.hardware_number)}: ${result.title}`;
    showToast({ ...result, title, position: 'top' });
  });
  useEffect(() => () => showResult(), []);
}

function describeResult({ error, rental }: Start) {
  if (!error) {
    return rental && { type: 'info' as const, title: translate('youhaveanactiverental') };
  }
  if (!rental) {
    const title = translate(error.mayHaveStarted ? 'error' : 'failedToStart');
    return { type: 'error' as const, title, message: error.message };
  }
  return {
    type: 'error' as const,
    title: translate('rental.toast.error.unlockFailed'),
    message: translate('rental.toast.error.unableToUnlock'),
  };
}
