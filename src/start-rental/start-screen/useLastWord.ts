import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { unitName } from '@/services/format';
import { showToast } from '@/shell/toast';

import type { useStartRental } from '../runner/useStartRental';

type Start = ReturnType<typeof useStartRental>;

/**
 * A rider who was elsewhere when the start came to its end, and then goes home instead of back to it,
 * hears there what became of it.
 */
export function useLastWord(params: StartRentalParams, start: Start) {
  const isFocused = useIsFocused();

  const tell = useEffectEvent(() => {
    const news = newsOf(start);
    // In front, it has led on by itself.
    if (isFocused || !news) return;
    const product = start.rental?.hardware?.hardware_product_name ?? params.hardware_product_name;
    const title = `${unitName(product, params.hardware_number)}: ${news.title}`;
    showToast({ ...news, title, position: 'top' });
  });
  useEffect(() => () => tell(), []);
}

function newsOf({ error, rental }: Start) {
  if (!error) {
    return rental && { type: 'info' as const, title: translate('youhaveanactiverental') };
  }
  if (!rental) {
    const title = translate(error.mayRun ? 'error' : 'failedToStart');
    return { type: 'error' as const, title, message: error.message };
  }
  return {
    type: 'error' as const,
    title: translate('rental.toast.error.unlockFailed'),
    message: translate('rental.toast.error.unableToUnlock'),
  };
}
