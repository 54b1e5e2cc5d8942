import { useAuth } from '@/services/auth';
import { useProcedureClient } from '@/services/procedures';

import { photoStore } from './photoStore';

/**
 * Stores the photos of rentals. One under way goes on when its screen is left.
 *
 *     const photos = usePhotos();
 *     const photo = await photos.store({ rentalId, uri, category: 'hull_photo_start', note });
 *     if (photo.arrived) show(photo.link);
 *
 * `hardwareId`: the unit to name when a photo gets lost.
 */
export function usePhotos(hardwareId?: string) {
  return photoStore(useProcedureClient(), useAuth().user.phone, hardwareId);
}
