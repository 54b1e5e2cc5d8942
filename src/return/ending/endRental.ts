import { translate } from '@/localisation';
import { Analytics, failureText } from '@/services/analytics';
import { pause } from '@/services/pause';
import { waitBrieflyFor } from '@/services/photos/waitBrieflyFor';
import type { EndRentalBody } from '@/services/procedures';
import { isConflict } from '@/services/procedures/readErrors';
import { showErrorToast, showToast } from '@/shell/toast';
import { voucherRequests } from '@/steps/kit/voucherRequests';

import type { EndingContext } from './ending.types';
import { keepPhotoOrSendNote, uploadEarlyEndPhoto, uploadKeptPhotos } from './endingPhotos';

export type NextScreen = 'receipt' | 'receipt of an early end' | 'scan';

/** Time to read the toast before the receipt opens. */
const CONFLICT_TOAST_MS = 3_000;

/** Ends the rental and returns the screen to open next, or undefined if that has failed. */
export async function endRental(context: EndingContext): Promise<NextScreen | undefined> {
  const { rental, params } = context;
  const [earlyEndPhotoUrl] = await Promise.all([
    waitBrieflyFor(uploadEarlyEndPhoto(context)),
    keepPhotoOrSendNote(context),
    // A voucher lowers the price only if it is applied before the rental ends.
    waitBrieflyFor(Promise.resolve(voucherRequests.get(rental.id))),
  ]);
  const coordinates = await context.findEndCoordinates();
  const body: EndRentalBody = {
    type: 'user',
    latitude: coordinates?.lat,
    longitude: coordinates?.lng,
    station_id: rental.start?.station?.id || undefined,
    early_end_report: createEarlyEndReport(params, earlyEndPhotoUrl),
  };

  try {
    await context.sendEndRequest({ rental_id: rental.id, body });
  } catch (error) {
    void Analytics.trackEndRentalError(params.id, failureText(error), 'api_request');
    if (isConflict('endRental', error)) return finishAfterConflict(context);
    showErrorToast(error, context.withUnitName(translate('endRental.toast.error.ending')));
    return undefined;
  }

  void Analytics.trackEndRentalPhotoCapture(params.id, rental.hardware?.id ?? '');
  await waitBrieflyFor(Promise.all([context.dropHullCheck(rental.id), uploadKeptPhotos(context)]));
  if (params.source === 'startRental') return 'scan';
  return params.earlyEndReported ? 'receipt of an early end' : 'receipt';
}

/** A conflict means that an earlier request is already ending the rental, though its answer was lost. */
async function finishAfterConflict(context: EndingContext): Promise<NextScreen> {
  showToast({
    type: 'info',
    title: context.withUnitName(translate('alreadyProcessing')),
    message: translate('redirectingToReceipt'),
  });
  void uploadKeptPhotos(context);
  void context.dropHullCheck(context.rental.id);
  await pause(CONFLICT_TOAST_MS);
  return 'receipt';
}

/** The report can make the ride free, so a rider who has only reported damage sends none. */
function createEarlyEndReport(
  { earlyEndReported, earlyEndTags = [], earlyEndNote, earlyEndDuration }: EndingContext['params'],
  photoUrl?: string,
): EndRentalBody['early_end_report'] {
  if (!earlyEndReported || earlyEndTags.length === 0) return undefined;
  return {
    tags: earlyEndTags,
    photo_urls: photoUrl ? [photoUrl] : [],
    description: earlyEndNote || undefined,
    duration_at_report: earlyEndDuration,
  };
}
