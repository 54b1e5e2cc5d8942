import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { rentalReports, sendPhoto } from '@/services/rental-reports';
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
  const { id: rentalId, earlyEndReported } = ending.params;
  const photo = await rentalReports.photoOf(rentalId, 'early_end_photo');
  // A second try needs no second photo.
  if (!earlyEndReported || !photo || photo.link !== undefined) return photo?.link;

  const facts = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', facts);
  const outcome = await ending.photos.store({ rentalId, ...photo });
  trackEarlyEndPhoto(ending, outcome);
  if (!outcome.arrived) return undefined;
  await rentalReports.setPhotoSent(rentalId, 'early_end_photo', outcome.link);
  return outcome.link;
}

/** Resolves once the photos of the hull are stored. That of the returned unit follows by itself. */
export async function storePhotos(ending: Ending) {
  const returnPhoto = storeReturnPhoto(ending);
  await storeHullPhoto(ending);
  await storeDamagePhotos(ending);
  void returnPhoto.then(() => rentalReports.end(ending.params.id));
}

async function storeReturnPhoto(ending: Ending) {
  const { photo, params, photos } = ending;
  if (!photo) return;

  // Kept like those of reports: the rider may close the app now.
  await rentalReports.setPhoto(params.id, { ...photo, note: params.damageNote });
  const facts = { rental_id: params.id, hardware_id: ending.rental.hardware?.id ?? 'unknown' };
  const outcome = await sendPhoto(
    photos,
    { rentalId: params.id },
    () => void Analytics.track('end_rental_photo_confirmation_started', facts),
  );
  if (!outcome) return;
  trackReturnPhoto(ending, outcome);
  if (!outcome.arrived) {
    showToast({ type: 'error', title: translate('endRental.toast.error.uploadingPhoto') });
  }
}

/** Of a kayak that the rider found sound. */
async function storeHullPhoto(ending: Ending) {
  const { id: rentalId, noDamageConfirmed } = ending.params;
  const category = 'hull_photo_end';
  // One of an earlier return that the rider broke off shows nothing of this one.
  if (!noDamageConfirmed) return rentalReports.dropPhoto(rentalId, category);

  const outcome = await sendPhoto(
    ending.photos,
    { rentalId, category },
    () => void Analytics.track('damage_report_upload_started', { rental_id: rentalId, category }),
  );
  if (outcome) trackReportPhoto(ending, category, outcome);
}

async function storeDamagePhotos(ending: Ending) {
  for (const category of ['damage_photo_start', 'damage_photo_end'] as const) {
    const outcome = await sendPhoto(ending.photos, { rentalId: ending.params.id, category });
    if (outcome) trackDamagePhoto(ending, category, outcome);
  }
}
