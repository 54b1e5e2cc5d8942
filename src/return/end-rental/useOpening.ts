import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { ensureRentalPermissions } from '@/services/permissions';
import { showToast } from '@/shell/toast';
import { useAppLifecycle } from '@/steps/kit';

import { isPromisedFree } from './isPromisedFree';
import type { ReturnedRental } from './useReturnedRental';

/** What happens when a return is opened. */
export function useOpening(params: EndRentalParams, returned: ReturnedRental) {
  const { rental, system } = returned.state === 'known' ? returned : {};
  const { ter } = useAppTranslation();
  const { id } = params;
  useAppLifecycle('end_rental', { rental_id: id });

  const begin = useEffectEvent(() => {
    void Analytics.trackScreenView('End Rental', { rental_id: id });
    // What support has ended costs what it costs.
    if (rental?.status === 'completed' || !isPromisedFree(params)) return;
    showToast({
      type: 'info',
      visibilityTime: 5_000,
      title: ter('completeReturnProcess'),
      message: ter('notChargedMessage'),
    });
  });
  useEffect(() => begin(), []);

  const trackStart = useEffectEvent(() => {
    const { hardware, duration, start } = rental ?? {};
    const { id: hardwareId, hardware_product_name } = hardware ?? {};
    void Analytics.trackEndRentalStarted(
      id,
      hardwareId,
      hardware_product_name ?? '',
      duration ?? 0,
      start,
    );
  });
  const isKnown = Boolean(rental?.id && rental.hardware?.id);
  useEffect(() => {
    if (isKnown) trackStart();
  }, [isKnown]);

  // Asked now, so that no question stands in the way when the rental ends.
  const needsPosition = system?.use_user_device_gps === true;
  useEffect(() => {
    if (needsPosition) void ensureRentalPermissions();
  }, [needsPosition]);
}
