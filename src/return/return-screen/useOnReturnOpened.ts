import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { ensureRentalPermissions } from '@/services/permissions';
import type { Rental } from '@/services/records';
import { showToast } from '@/shell/toast';
import { useAppLifecycle } from '@/steps/kit';

import { isPromisedFree } from './isPromisedFree';
import type { RentalToReturn } from './useRentalToReturn';

/**
 * When a return opens: tracks it, tells the rider if the rental costs nothing, and asks for the location
 * permission if the system wants to know where the rental ends.
 */
export function useOnReturnOpened(params: EndRentalParams, rentalToReturn: RentalToReturn) {
  const { rental, system } = rentalToReturn.state === 'loaded' ? rentalToReturn : {};
  const { ter } = useAppTranslation();
  const { id } = params;
  useAppLifecycle('end_rental', { rental_id: id });

  const handleOpened = useEffectEvent(() => {
    void Analytics.trackScreenView('End Rental', { rental_id: id });
    // If support has already ended the rental, the rider may have been charged.
    if (rental?.status === 'completed' || !isPromisedFree(params)) return;
    showToast({
      type: 'info',
      visibilityTime: 5_000,
      title: ter('completeReturnProcess'),
      message: ter('notChargedMessage'),
    });
  });
  useEffect(() => handleOpened(), []);

  const trackStart = useEffectEvent(() => trackReturnStarted(id, rental));
  const hasHardware = Boolean(rental?.id && rental.hardware?.id);
  useEffect(() => {
    if (hasHardware) trackStart();
  }, [hasHardware]);

  // Ask now, so that the phone's permission prompt does not interrupt the end of the rental.
  const needsLocation = system?.use_user_device_gps === true;
  useEffect(() => {
    if (needsLocation) void ensureRentalPermissions();
  }, [needsLocation]);
}

function trackReturnStarted(rentalId: string, { hardware, duration, start }: Partial<Rental> = {}) {
  const product = hardware?.hardware_product_name ?? '';
  void Analytics.trackEndRentalStarted(rentalId, hardware?.id, product, duration ?? 0, start);
}
