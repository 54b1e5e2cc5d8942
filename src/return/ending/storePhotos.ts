import { translate } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { isDamagePhoto, reportPhotos } from '@/services/rental-reports';
import { showToast } from '@/shell/toast';

import type { Ending } from './ending.types';
import {
  trackDamagePhoto,
  trackEarlyEndPhoto,
  trackReportPhoto,
  trackReturnPhoto,
} from './photoEvents';

/** Where the server has the photo of an early end, for the report that goes along with the ending. */
export async function storeEarlyEndPhoto(ending: Ending) {
  const { id: rentalId, earlyEndReported, earlyEndPhotoUrl } = ending.params;
  const photo = { rentalId, category: 'early_end_photo' } as const;
  if (!earlyEndReported) return undefined;
  if (!(await reportPhotos.has(photo))) return earlyEndPhotoUrl;

  const facts = { rental_id: rentalId, scenario: 'early_end' } as const;
  void Analytics.track('early_end_photo_upload_started', facts);
  const outcome = await reportPhotos.send(ending.photos, photo);
  if (!outcome) return undefined;
  trackEarlyEndPhoto(ending, outcome);
  return outcome.arrived ? outcome.link : undefined;
}

/** Before the rental ends: the rider may close the app as soon as it has. */
export async function keepReturnPhoto({ photo, photos, params }: Ending) {
  const { id: rentalId, damageNote: note } = params;
  await reportPhotos.set({ ...photo, rentalId, note });
  if (!note || photo || params.photos?.some(({ category }) => isDamagePhoto(category))) return;
  // Where no photo tells of a damage, its words travel with the request for a photo's address.
  photos.askForAddress({ rentalId, category: 'damage_photo_end', note }).catch(() => {});
}

/** Resolves once the photos of the hull are stored. That of the returned unit follows by itself. */
export async function storePhotos(ending: Ending) {
  void storeReturnPhoto(ending);
  await storeHullPhoto(ending);
  await storeDamagePhotos(ending);
}

async function storeReturnPhoto(ending: Ending) {
  const { id: rentalId } = ending.params;
  const facts = { rental_id: rentalId, hardware_id: ending.rental.hardware?.id ?? 'unknown' };
  const outcome = await reportPhotos.send(
    ending.photos,
    { rentalId },
    () => void Analytics.track('end_rental_photo_confirmation_started', facts),
  );
  if (!outcome) return;
  trackReturnPhoto(ending, outcome);
  if (!outcome.arrived) {
    const title = ending.titled(translate('endRental.toast.error.uploadingPhoto'));
    showToast({ type: 'error', title });
  }
}

/** Of a kayak that the rider found sound. */
async function storeHullPhoto(ending: Ending) {
  const { id: rentalId, noDamageConfirmed } = ending.params;
  const photo = { rentalId, category: 'hull_photo_end' } as const;
  // One of an earlier return that the rider broke off shows nothing of this one.
  if (!noDamageConfirmed) return reportPhotos.set(photo);

  const facts = { rental_id: rentalId, category: photo.category };
  const outcome = await reportPhotos.send(
    ending.photos,
    photo,
    () => void Analytics.track('damage_report_upload_started', facts),
  );
  if (outcome) trackReportPhoto(ending, photo.category, outcome);
}

async function storeDamagePhotos(ending: Ending) {
  for (const category of ['damage_photo_start', 'damage_photo_end'] as const) {
    const photo = { rentalId: ending.params.id, category };
    const outcome = await reportPhotos.send(ending.photos, photo);
    if (outcome) trackDamagePhoto(ending, category, outcome);
  }
}
