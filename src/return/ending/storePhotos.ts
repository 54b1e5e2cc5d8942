import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { rentalReports } from '@/services/rental-reports';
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
  if (!earlyEndReported || !photo || photo.link) return photo?.link;

  const facts = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', facts);
  const outcome = await ending.photos.store({ rentalId, ...photo });
  trackEarlyEndPhoto(ending, outcome);
  if (!outcome.arrived) return undefined;
  await rentalReports.setPhotoSent(rentalId, photo.category, outcome.link);
  return outcome.link;
}

/** Resolves once the photos of the hull are stored. That of the returned unit follows by itself. */
export async function storePhotos(ending: Ending) {
  void storeReturnPhoto(ending);
  await storeHullPhoto(ending);
  await storeDamagePhotos(ending);
  await rentalReports.forget(ending.params.id);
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
  const { id: rentalId, noDamageConfirmed } = ending.params;
  const photo = await rentalReports.photoOf(rentalId, 'hull_photo_end');
  // One of an earlier return that the rider broke off shows nothing of this one.
  if (!photo || !noDamageConfirmed) return;

  const { category } = photo;
  const outcome = await ending.photos.store(
    { rentalId, ...photo },
    () => void Analytics.track('damage_report_upload_started', { rental_id: rentalId, category }),
  );
  trackReportPhoto(ending, category, outcome);
}

async function storeDamagePhotos(ending: Ending) {
  const { id: rentalId } = ending.params;
  for (const category of ['damage_photo_start', 'damage_photo_end'] as const) {
    const photo = await rentalReports.photoOf(rentalId, category);
    if (photo)
      trackDamagePhoto(ending, category, await ending.photos.store({ rentalId, ...photo }));
  }
}
