import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { unitName } from '@/services/format';
import { showToast } from '@/shell/toast';

import type { useStartRental } from '../runner/useStartRental';

/**
 * A rider who was elsewhere when the start came to its end, and then goes home instead of back to it,
 * hears there what became of it.
 */
export function useLastWord(
  { hardware_product_name, hardware_number }: StartRentalParams,
  { error, rental }: ReturnType<typeof useStartRental>,
) {
  const isFocused = useIsFocused();

  const tell = useEffectEvent(() => {
    // In front, it has led on by itself.
    if (isFocused || (!rental && !error)) return;
    const product = rental?.hardware?.hardware_product_name ?? hardware_product_name;
    const name = unitName(product, hardware_number);
    if (!error) {
      showToast({
        type: 'info',
        position: 'top',
        title: `${name}: ${translate('youhaveanactiverental')}`,
      });
      return;
    }
    showToast({
      type: 'error',
      position: 'top',
      title: `${name}: ${translate(rental ? 'rental.toast.error.unlockFailed' : 'failedToStart')}`,
      message: rental ? translate('rental.toast.error.unableToUnlock') : error.message,
    });
  });
  useEffect(() => () => tell(), []);
}
