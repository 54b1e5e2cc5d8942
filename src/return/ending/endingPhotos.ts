import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { isDamagePhoto, reportPhotos } from '@/services/rental-reports';
import { showToast } from '@/shell/toast';

import type { EndingContext } from './ending.types';
import {
  trackDamagePhoto,
  trackEarlyEndPhoto,
  trackRentalCompleted,
  trackReportPhoto,
  trackReturnPhoto,
} from './trackPhotos';

/** Uploads the photo of an early-end report and returns its URL, for the request that ends the rental. */
export async function uploadEarlyEndPhoto(context: EndingContext) {
  const { id: rentalId, earlyEndReported, earlyEndPhotoUrl } = context.params;
  if (!earlyEndReported) return undefined;
  const photo = { rentalId, category: 'early_end_photo' } as const;
  // An earlier attempt to end the rental has uploaded the photo and deleted it from the phone.
  if (!(await reportPhotos.has(photo))) return earlyEndPhotoUrl;

  const eventProperties = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', eventProperties);
  const outcome = await reportPhotos.send(context.uploader, photo);
  if (!outcome) return undefined;
  trackEarlyEndPhoto(rentalId, outcome);
  return outcome.arrived ? outcome.link : undefined;
}

/** Keeps the photo of the returned unit until its upload, even if the rider closes the app. */
export async function keepPhotoOrSendNote({ returnPhoto, uploader, params }: EndingContext) {
  const { id: rentalId, damageNote: note, photos = [] } = params;
  if (returnPhoto) await reportPhotos.keep({ ...returnPhoto, rentalId, note });
  else await reportPhotos.remove({ rentalId });

  const hasPhotoForNote = returnPhoto || photos.some(({ category }) => isDamagePhoto(category));
  if (!note || hasPhotoForNote) return;
  // The server also takes a note from the request for an upload URL, even if no photo follows.
  uploader.requestUploadUrl({ rentalId, category: 'damage_photo_end', note }).catch(() => {});
}

/** Uploads the rental's photos from the phone. Does not wait for the photo of the returned unit. */
export async function uploadKeptPhotos(context: EndingContext) {
  void uploadReturnPhoto(context);
  await uploadHullPhoto(context);
  await uploadDamagePhotos(context);
}

async function uploadReturnPhoto(context: EndingContext) {
  const { params, rental, uploader, withUnitName } = context;
  const eventProperties = { rental_id: params.id, hardware_id: rental.hardware?.id ?? 'unknown' };
  const outcome = await reportPhotos.send(
    uploader,
    { rentalId: params.id },
    () => void Analytics.track('end_rental_photo_confirmation_started', eventProperties),
  );
  if (!outcome) return;
  trackReturnPhoto(eventProperties, outcome);
  if (outcome.arrived) {
    trackRentalCompleted(rental);
  } else {
    const title = withUnitName(translate('endRental.toast.error.uploadingPhoto'));
    showToast({ type: 'error', title });
  }
}

async function uploadHullPhoto(context: EndingContext) {
  const { id: rentalId, noDamageConfirmed } = context.params;
  const photo = { rentalId, category: 'hull_photo_end' } as const;
  if (!noDamageConfirmed) {
    // An earlier return that the rider broke off may have left a photo.
    await reportPhotos.remove(photo);
    return;
  }

  const eventProperties = { rental_id: rentalId, category: photo.category };
  const outcome = await reportPhotos.send(
    context.uploader,
    photo,
    () => void Analytics.track('damage_report_upload_started', eventProperties),
  );
  if (outcome) trackReportPhoto(eventProperties, outcome);
}

async function uploadDamagePhotos({ params, uploader }: EndingContext) {
  const { id: rentalId, source = 'unknown' } = params;
  for (const category of ['damage_photo_start', 'damage_photo_end'] as const) {
    const outcome = await reportPhotos.send(uploader, { rentalId, category });
    if (outcome) trackDamagePhoto({ rental_id: rentalId, category }, source, outcome);
  }
}
