import { useState } from 'react';

import { useUnitNamePrefix } from '@/rental/useUnitNamePrefix';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useHullCheck } from '@/services/hull-check';
import { usePhotoUploader } from '@/services/photos';
import { type EndRentalBody, useEndRentalMutation } from '@/services/procedures';
import type { RentalSystem } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';
import { finishInBackground } from '@/services/tracking';
import { useSingleRun } from '@/shell/components/useSingleRun';
import { goHome } from '@/shell/goHome';
import { hideToast } from '@/shell/toast';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';

import { openReceipt } from '../nextScreens';
import type { EndingContext } from './ending.types';
import { endRental, type NextScreen } from './endRental';

type Phase =
  | 'not begun'
  /** Lasts until the next screen has opened. */
  | 'under way'
  /** The rider can confirm the photo again. */
  | 'failed with photo'
  /** The bar under the steps offers "Retry". */
  | 'failed without photo';

type EndingOptions = Pick<EndingContext, 'rental' | 'params' | 'findEndCoordinates'> & {
  system: RentalSystem | undefined;
  /** The unit's type: a key of `endRentalConfigs`. */
  productKey: string;
};

export type Ending = ReturnType<typeof useEnding>;

/** Ends the rental, then opens the receipt or the scan tab. */
export function useEnding(options: EndingOptions) {
  const { rental, params, findEndCoordinates } = options;
  const uploader = usePhotoUploader(rental.hardware?.id ?? '');
  const withUnitName = useUnitNamePrefix(rental);
  const { dropHullCheck } = useHullCheck();
  const [phase, setPhase] = useState<Phase>('not begun');
  const [nextScreen, setNextScreen] = useState<NextScreen>();
  const singleRun = useSingleRun();
  const { phone } = useAuth().user;

  const { mutateAsync } = useEndRentalMutation(rental, {
    onEditError(error, body) {
      const failure = { rental_id: params.id, ...failureDetails(error) };
      void Analytics.track('Optimistic Update Error', failure);
      trackOptimisticEnd('optimistic_error', options, phone, body);
    },
  });

  /** Ends the rental, even one that needs no photo. */
  async function handleEndRentalAfterPhoto(returnPhoto?: EndingContext['returnPhoto']) {
    // A double tap must not end the rental twice.
    if (!singleRun.start()) return;
    // The error toast of a failed attempt would cover the receipt.
    if (phase !== 'not begun') hideToast();
    setPhase('under way');
    trackEndConfirmed(options, phone, returnPhoto !== undefined);

    // A report that was valid when the return opened still counts, even if it has expired since.
    const reported = { ...params, ...(await rentalReports.get(params.id)) };
    const screen = await finishInBackground(
      endRental({
        rental,
        params: reported,
        returnPhoto,
        uploader,
        withUnitName,
        findEndCoordinates,
        sendEndRequest(input) {
          trackOptimisticEnd('optimistic_init', options, phone, input.body);
          return mutateAsync(input);
        },
        dropHullCheck,
      }),
    );
    if (screen) return setNextScreen(screen);
    singleRun.end();
    setPhase(returnPhoto ? 'failed with photo' : 'failed without photo');
  }

  useNavigateWhenDone(nextScreen !== undefined, () => {
    if (nextScreen === 'scan') {
      const hardwareName = rental.hardware?.display_name ?? '';
      goHome('/scan', { reportedDamage: 'true', hardwareName });
    } else {
      openReceipt({ id: params.id, earlyEndCompleted: nextScreen === 'receipt of an early end' });
    }
  });

  return { phase, isEnding: phase === 'under way', handleEndRentalAfterPhoto };
}

function trackEndConfirmed(
  { rental, system, productKey, params }: EndingOptions,
  phone: string,
  has_photo: boolean,
) {
  const { id, hardware } = rental;
  const hardware_id = hardware?.old_id ?? '';
  void Analytics.trackButtonClick('Confirm, End', phone, 'endRental', id, hardware_id);
  void Analytics.track('End Rental ERP Audit', {
    rental_id: id,
    hardware_id,
    hardware_product: productKey,
    has_photo,
    enable_photo_end_rental_raw: system?.enable_photo_end_rental ?? null,
    enable_photo_end_rental_resolved: system?.enable_photo_end_rental !== false,
    ble_unlock_failed: params.bleUnlockFailed === true,
    system_data_loaded: system !== undefined,
    timestamp: new Date().toISOString(),
  });
}

function trackOptimisticEnd(
  process: 'optimistic_init' | 'optimistic_error',
  { rental, params }: EndingOptions,
  phone: string,
  { latitude, longitude }: EndRentalBody,
) {
  const ids = { phone, rentalId: params.id, hardwareId: rental.hardware?.id ?? '' };
  void Analytics.track('Optimistic End Rental', { ...ids, latitude, longitude, process });
}
