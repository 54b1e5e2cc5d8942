import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { showToast } from '@/shell/toast';

import type { Ending } from './ending.types';
import {
  trackDamagePhoto,
  trackEarlyEndPhoto,
  trackReportPhoto,
  trackReturnPhoto,
} from './photoEvents';

/** Where the photo of an early end is kept, for the report that goes along with the ending. */
export async function storeEarlyEndPhoto(ending: Ending) {
  const { params, photos, earlyEndPhotoUrl } = ending;
  const { id: rentalId, earlyEndReported, earlyEndPhotoUri: uri, earlyEndNote: note } = params;
  // A second try needs no second photo.
  if (earlyEndPhotoUrl.current || !earlyEndReported || !uri) return earlyEndPhotoUrl.current;

  const facts = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', facts);
  const outcome = await photos.store({ rentalId, uri, category: 'early_end_photo', note });
  trackEarlyEndPhoto(ending, outcome);
  if (outcome.arrived) earlyEndPhotoUrl.current = outcome.link;
  return earlyEndPhotoUrl.current;
}

/** Resolves once the photos of the hull are stored. That of the returned unit follows by itself. */
export async function storePhotos(ending: Ending) {
  void storeReturnPhoto(ending);
  await storeHullPhoto(ending);
  await storeDamagePhoto(ending);
}

async function storeReturnPhoto(ending: Ending) {
  const { photo, params, photos } = ending;
  if (!photo) return;

  const facts = { rental_id: params.id, hardware_id: ending.rental.hardware?.id ?? 'unknown' };
  const outcome = await photos.store(
    { ...photo, rentalId: params.id, note: params.damageNote },
    () => void Analytics.track('end_rental_photo_confirmation_started', facts),
  );
  trackReturnPhoto(ending, outcome);
  if (!outcome.arrived) {
    showToast({ type: 'error', title: translate('endRental.toast.error.uploadingPhoto') });
  }
}

/** Of a kayak that the rider found sound. */
async function storeHullPhoto(ending: Ending) {
  const { id: rentalId, ...params } = ending.params;
  const { reportPhotoURL: uploadUrl, reportPhotoId: imageId } = params;
  const { compressedReportPhotoURL: uri, reportPhotoCategory: category } = params;
  if (!uploadUrl || !uri || !category) return;

  const outcome = await ending.photos.send(
    { rentalId, uri, uploadUrl, imageId, category },
    () => void Analytics.track('damage_report_upload_started', { rental_id: rentalId, category }),
  );
  trackReportPhoto(ending, outcome);
}

async function storeDamagePhoto(ending: Ending) {
  const { id: rentalId, damageNote: note, ...params } = ending.params;
  const { damagePhotoUrl: uploadUrl, damagePhotoId: imageId } = params;
  const { compressedDamagePhoto: uri, damagePhotoCategory: category } = params;
  if (!uploadUrl || !uri || !category) return;

  const outcome = await ending.photos.send({ rentalId, uri, uploadUrl, imageId, category, note });
  trackDamagePhoto(ending, outcome);
}
