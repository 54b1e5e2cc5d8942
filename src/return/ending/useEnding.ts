import { useState } from 'react';

import { useUnitTitle } from '@/rental/useUnitTitle';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useHullCheck } from '@/services/hull-check';
import { usePhotoUploader } from '@/services/photos';
import { type EndRentalBody, useEndRentalMutation } from '@/services/procedures';
import type { RentalSystem } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';
import { finishInBackground } from '@/services/tracking';
import { useTurn } from '@/shell/components/useTurn';
import { goHome } from '@/shell/goHome';
import { hideToast } from '@/shell/toast';
import { useLeadOn } from '@/shell/useLeadOn';

import { openReceipt } from '../nextScreens';
import type { Ending } from './ending.types';
import { endRental, type WayOut } from './endRental';

type Phase =
  | { is: 'not begun' | 'under way' }
  /** The server has refused. A photo can be confirmed once more; without one, the rider is asked. */
  | { is: 'refused'; hadPhoto: boolean }
  | { is: 'over'; wayOut: WayOut };

type EndingOptions = Pick<Ending, 'rental' | 'params' | 'findPlace'> & {
  system: RentalSystem | undefined;
  /** The key of the unit's return configuration. */
  product: string;
};

/** Ends the rental, one try at a time, and leaves the screen when it is over. */
export function useEnding({ rental, system, product, params, findPlace }: EndingOptions) {
  const photos = usePhotoUploader(rental.hardware?.id ?? '');
  const titled = useUnitTitle(rental);
  const { setRentalEnded } = useHullCheck();
  const [phase, setPhase] = useState<Phase>({ is: 'not begun' });
  const turn = useTurn();
  const { phone } = useAuth().user;

  function trackEdit(process: 'optimistic_init' | 'optimistic_error', body: EndRentalBody) {
    const { latitude, longitude } = body;
    const facts = { phone, rentalId: params.id, hardwareId: rental.hardware?.id ?? '' };
    void Analytics.track('Optimistic End Rental', { ...facts, latitude, longitude, process });
  }

  function trackBeginning(has_photo: boolean) {
    const { id, hardware } = rental;
    const hardware_id = hardware?.old_id ?? '';
    void Analytics.trackButtonClick('Confirm, End', phone, 'endRental', id, hardware_id);
    void Analytics.track('End Rental ERP Audit', {
      rental_id: id,
      hardware_id,
      hardware_product: product,
      has_photo,
      enable_photo_end_rental_raw: system?.enable_photo_end_rental ?? null,
      enable_photo_end_rental_resolved: system?.enable_photo_end_rental !== false,
      ble_unlock_failed: params.bleUnlockFailed === true,
      system_data_loaded: system !== undefined,
      timestamp: new Date().toISOString(),
    });
  }

  const { mutateAsync } = useEndRentalMutation(rental, {
    onEditError(error, body) {
      const facts = { rental_id: params.id, ...failureDetails(error) };
      void Analytics.track('Optimistic Update Error', facts);
      trackEdit('optimistic_error', body);
    },
  });

  async function handleEndRentalAfterPhoto(photo?: Ending['photo']) {
    if (!turn.take()) return;
    // The refusal of an earlier try must not stand over what this one leads to.
    if (phase.is === 'refused') hideToast();
    setPhase({ is: 'under way' });
    trackBeginning(photo !== undefined);

    const ending = endRental({
      rental,
      // What the return was opened with counts until it ends, however long that takes.
      params: { ...params, ...(await rentalReports.get(params.id)) },
      photo,
      photos,
      titled,
      findPlace,
      request(input) {
        trackEdit('optimistic_init', input.body);
        return mutateAsync(input);
      },
      setRentalEnded,
    });
    const wayOut = await finishInBackground(ending);
    if (!wayOut) turn.end();
    setPhase(wayOut ? { is: 'over', wayOut } : { is: 'refused', hadPhoto: Boolean(photo) });
  }

  // From here on it can't be taken back, unless the server refuses.
  const isEnding = phase.is === 'under way' || phase.is === 'over';

  const wayOut = phase.is === 'over' ? phase.wayOut : undefined;
  useLeadOn(wayOut !== undefined, () => {
    const { id } = params;
    if (wayOut === 'scan') {
      goHome('/scan', {
        reportedDamage: 'true',
        hardwareName: rental.hardware?.display_name ?? '',
      });
    } else openReceipt({ id, earlyEndCompleted: wayOut === 'receipt of an early end' });
  });

  return { phase, isEnding, handleEndRentalAfterPhoto };
}
