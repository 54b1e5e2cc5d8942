import { translate } from '@/localisation';
import { Analytics, failureText } from '@/services/analytics';
import { pause } from '@/services/pause';
import { forAWhile } from '@/services/photos/forAWhile';
import type { EndRentalBody } from '@/services/procedures';
import { isConflict } from '@/services/procedures/readErrors';
import type { Rental } from '@/services/records';
import { isOfDamage } from '@/services/rental-reports';
import { showErrorToast, showToast } from '@/shell/toast';

import type { Ending } from './ending.types';
import { keepReturnPhoto, storeEarlyEndPhoto, storePhotos } from './storePhotos';

export type WayOut = 'receipt' | 'receipt of an early end' | 'scan';

const CONFLICT_NOTICE_MS = 3_000;

/** Ends the rental and tells where the rider goes from here: nowhere when the server refuses. */
export async function endRental(ending: Ending): Promise<WayOut | undefined> {
  const { rental, params } = ending;
  const [earlyEndPhotoUrl] = await Promise.all([
    forAWhile(storeEarlyEndPhoto(ending)),
    keepReturnPhoto(ending),
  ]);
  const place = await ending.findPlace();
  const body: EndRentalBody = {
    type: 'user',
    latitude: place?.lat,
    longitude: place?.lng,
    station_id: rental.start?.station?.id ?? undefined,
    early_end_report: reportOf(ending, earlyEndPhotoUrl),
  };

  try {
    await ending.request({ rental_id: rental.id, body });
  } catch (error) {
    void Analytics.trackEndRentalError(params.id, failureText(error), 'api_request');
    if (!isConflict('endRental', error)) {
      showErrorToast(error, ending.titled(translate('endRental.toast.error.ending')));
      return undefined;
    }
    // An earlier try has come through after all.
    showToast({
      type: 'info',
      title: ending.titled(translate('alreadyProcessing')),
      message: translate('redirectingToReceipt'),
    });
    void storePhotos(ending);
    await Promise.all([ending.setRentalEnded(rental.id), pause(CONFLICT_NOTICE_MS)]);
    return 'receipt';
  }

  void Analytics.trackEndRentalPhotoCapture(params.id, rental.hardware?.id ?? '');
  await Promise.all([ending.setRentalEnded(rental.id), forAWhile(storePhotos(ending))]);
  if (params.source === 'startRental') return 'scan';
  return params.earlyEndReported ? 'receipt of an early end' : 'receipt';
}

function reportOf(ending: Ending, photoUrl?: string): EndRentalBody['early_end_report'] {
  const { earlyEndReported, earlyEndTags = [], earlyEndNote, earlyEndDuration } = ending.params;
  const isEarly = earlyEndReported && earlyEndTags.length > 0;
  const damage = damageWithoutPhoto(ending);
  if (!isEarly && !damage) return undefined;
  return {
    tags: [
      ...new Set([...(isEarly ? earlyEndTags : []), ...(damage ? ['equipment_condition'] : [])]),
    ],
    photo_urls: photoUrl ? [photoUrl] : [],
    description: [isEarly && earlyEndNote, damage].filter(Boolean).join('\n') || undefined,
    duration_at_report: isEarly ? earlyEndDuration : secondsOf(ending.rental),
  };
}

/** Where the camera never works, no photo and no note beside one tells the mechanics of a damage. */
function damageWithoutPhoto({ params, photo }: Ending) {
  const hasPhoto = photo || params.photos?.some(({ category }) => isOfDamage(category));
  return hasPhoto ? undefined : params.damageNote;
}

/** From the start until now, by whoever has counted longer: no ride gets cheaper by a slow clock. */
function secondsOf({ duration, start, startTime }: Rental) {
  const startedAt = Date.parse(start?.time || startTime || '');
  return Math.max(duration ?? 0, Math.floor((Date.now() - startedAt) / 1_000) || 0);
}
