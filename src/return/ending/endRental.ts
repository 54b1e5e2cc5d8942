import { translate } from '@/localisation';
import { Analytics, failureText } from '@/services/analytics';
import { pause } from '@/services/pause';
import { waitBrieflyFor } from '@/services/photos/waitBrieflyFor';
import type { EndRentalBody } from '@/services/procedures';
import { isConflict } from '@/services/procedures/readErrors';
import { showErrorToast, showToast } from '@/shell/toast';
import { voucherUnderWay } from '@/steps/kit/voucherUnderWay';

import type { Ending } from './ending.types';
import { keepReturnPhoto, storeEarlyEndPhoto, storePhotos } from './storePhotos';

export type WayOut = 'receipt' | 'receipt of an early end' | 'scan';

const CONFLICT_NOTICE_MS = 3_000;

/** Ends the rental and tells where the rider goes from here: nowhere when the server refuses. */
export async function endRental(ending: Ending): Promise<WayOut | undefined> {
  const { rental, params } = ending;
  const [earlyEndPhotoUrl] = await Promise.all([
    waitBrieflyFor(storeEarlyEndPhoto(ending)),
    keepReturnPhoto(ending),
    waitBrieflyFor(Promise.resolve(voucherUnderWay.get(rental.id))),
  ]);
  const place = await ending.findPlace();
  const body: EndRentalBody = {
    type: 'user',
    latitude: place?.lat,
    longitude: place?.lng,
    station_id: rental.start?.station?.id || undefined,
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
  await Promise.all([ending.setRentalEnded(rental.id), waitBrieflyFor(storePhotos(ending))]);
  if (params.source === 'startRental') return 'scan';
  return params.earlyEndReported ? 'receipt of an early end' : 'receipt';
}

function reportOf({ params }: Ending, photoUrl?: string): EndRentalBody['early_end_report'] {
  const { earlyEndReported, earlyEndTags = [], earlyEndNote, earlyEndDuration } = params;
  // Such a report can make a ride free: a damage alone is no reason for one.
  if (!earlyEndReported || earlyEndTags.length === 0) return undefined;
  return {
    tags: earlyEndTags,
    photo_urls: photoUrl ? [photoUrl] : [],
    description: earlyEndNote || undefined,
    duration_at_report: earlyEndDuration,
  };
}
