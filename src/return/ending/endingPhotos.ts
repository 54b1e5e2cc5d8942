import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { isDamagePhoto, reportPhotos } from '@/services/rental-reports';
import { showToast } from '@/shell/toast';

import type { Ending } from './ending.types';
import {
  trackDamagePhoto,
  trackEarlyEndPhoto,
  trackPhotoConfirmation,
  trackReturnPhoto,
} from './trackPhotos';

/** Uploads the photo of an early-end report and returns its link, for the request that ends the rental. */
export async function uploadEarlyEndPhoto(ending: Ending) {
  const { id: rentalId, earlyEndReported, earlyEndPhotoUrl } = ending.params;
  const photo = { rentalId, category: 'early_end_photo' } as const;
  if (!earlyEndReported) return undefined;
  // The phone has no such photo if an earlier try to end the rental has uploaded it: it kept the link.
  if (!(await reportPhotos.has(photo))) return earlyEndPhotoUrl;

  const facts = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', facts);
  const outcome = await reportPhotos.send(ending.photoStore, photo);
  if (!outcome) return undefined;
  trackEarlyEndPhoto(ending, outcome);
  return outcome.arrived ? outcome.link : undefined;
}

/** Keeps the photo of the returned unit on the phone, in case the rider closes the app before its upload. */
export async function keepReturnPhoto({ returnPhoto, photoStore, params }: Ending) {
  const { id: rentalId, damageNote: note, photos = [] } = params;
  if (returnPhoto) await reportPhotos.keep({ ...returnPhoto, rentalId, note });
  else await reportPhotos.remove({ rentalId });

  const hasPhotoForNote = returnPhoto || photos.some(({ category }) => isDamagePhoto(category));
  if (!note || hasPhotoForNote) return;
  // The server also takes a note from the request for an upload address, even if no photo follows.
  photoStore.requestUploadUrl({ rentalId, category: 'damage_photo_end', note }).catch(() => {});
}

/** Uploads the photos that the phone keeps for this rental. Does not wait for that of the returned unit. */
export async function uploadKeptPhotos(ending: Ending) {
  void uploadReturnPhoto(ending);
  await uploadHullPhoto(ending);
  await uploadDamagePhotos(ending);
}

async function uploadReturnPhoto(ending: Ending) {
  const { id: rentalId } = ending.params;
  const facts = { rental_id: rentalId, hardware_id: ending.rental.hardware?.id ?? 'unknown' };
  const outcome = await reportPhotos.send(
    ending.photoStore,
    { rentalId },
    () => void Analytics.track('end_rental_photo_confirmation_started', facts),
  );
  if (!outcome) return;
  trackReturnPhoto(ending, outcome);
  if (!outcome.arrived) {
    const title = ending.withUnitName(translate('endRental.toast.error.uploadingPhoto'));
    showToast({ type: 'error', title });
  }
}

async function uploadHullPhoto(ending: Ending) {
  const { id: rentalId, noDamageConfirmed } = ending.params;
  const photo = { rentalId, category: 'hull_photo_end' } as const;
  if (!noDamageConfirmed) {
    // Removes the photo of an earlier return that the rider broke off, if there is one.
    await reportPhotos.remove(photo);
    return;
  }

  const facts = { rental_id: rentalId, category: photo.category };
  const outcome = await reportPhotos.send(
    ending.photoStore,
    photo,
    () => void Analytics.track('damage_report_upload_started', facts),
  );
  if (outcome) trackPhotoConfirmation(ending, photo.category, outcome);
}

async function uploadDamagePhotos(ending: Ending) {
  for (const category of ['damage_photo_start', 'damage_photo_end'] as const) {
    const photo = { rentalId: ending.params.id, category };
    const outcome = await reportPhotos.send(ending.photoStore, photo);
    if (outcome) trackDamagePhoto(ending, category, outcome);
  }
}
