import { useAuth } from '@/services/auth';
import { useProcedureClient } from '@/services/procedures';

import { createPhotoUploader } from './photoUploader';

/**
 * Uploads photos of rentals, even after the screen has unmounted.
 *
 *     const photos = usePhotoUploader();
 *     const photo = await photos.upload({ rentalId, uri, category: 'hull_photo_start', note });
 *     if (photo.arrived) show(photo.link);
 *
 * `hardwareId`: the unit to name in the analytics event of a failed upload.
 */
export function usePhotoUploader(hardwareId?: string) {
  return createPhotoUploader(useProcedureClient(), useAuth().user.phone, hardwareId);
}
