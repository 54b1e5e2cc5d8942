import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { formatUnitName } from '@/services/format';
import { showToast } from '@/shell/toast';

import type { useStartRental } from '../runner/useStartRental';

type Start = ReturnType<typeof useStartRental>;

/**
 * Shows how the start has ended, if its screen unmounts while another one covers it: riders who go home
 * from there have not seen it.
 */
export function useResultToastOnUnmount(params: StartRentalParams, start: Start) {
  const isFocused = useIsFocused();

  const showResult = useEffectEvent(() => {
    const result = describeResult(start);
    // With focus, the screen has shown the result itself.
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
