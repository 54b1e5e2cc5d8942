import { type PhotoUploader, type PreparedPhoto, waitBrieflyFor } from '@/services/photos';
import { reportPhotos } from '@/services/rental-reports';
import { withTimeout } from '@/services/withTimeout';

import { type HullCheckEvent, trackHullPhotoUpload, trackSoundHull } from './trackHullCheck';

const LONGEST_PREPARATION_MS = 15_000;

/**
 * Uploads the photo of a hull that has no damage before the ride. On a slow network, the upload goes on
 * after this function has returned.
 */
export async function uploadStartPhoto(
  photoStore: PhotoUploader,
  check: HullCheckEvent,
  uri: string,
) {
  const taken = { rentalId: check.rental_id, category: 'hull_photo_start', uri } as const;
  const forgetPhoto = await reportPhotos.keep(taken);
  const photo: PreparedPhoto = await withTimeout(
    photoStore.prepare(taken),
    LONGEST_PREPARATION_MS,
  ).catch(() => taken);
  trackSoundHull(check, photo);

  const upload = photoStore.send(photo).then(outcome => {
    trackHullPhotoUpload(check, photo, outcome);
    if (outcome.arrived) return forgetPhoto();
  });
  await waitBrieflyFor(upload);
}
