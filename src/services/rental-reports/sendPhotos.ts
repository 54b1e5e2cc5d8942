import { noAnswerIn } from '@/services/inTime';
import type { PhotoStore } from '@/services/photos';
import type { Rental } from '@/services/records';

import type { ReportPhoto } from './rentalReport.types';
import { rentalReports } from './rentalReports';

/** Sends a kept photo, if there is one. It stays on the phone until it has arrived. */
export async function sendPhoto(
  photos: PhotoStore,
  { rentalId, category }: Pick<ReportPhoto, 'category'> & { rentalId: string },
  onSent?: () => void,
) {
  const photo = await rentalReports.photoOf(rentalId, category);
  if (!photo) return undefined;
  const outcome = await photos.store({ rentalId, ...photo }, onSent);
  if (outcome.arrived) await rentalReports.dropPhoto(rentalId, category);
  return outcome;
}

/** What has not arrived of rentals that are over is sent once more. */
export async function sendLeftPhotos(photos: PhotoStore, endedRentals: readonly Rental[]) {
  for (const rentalId of await rentalReports.leftOf(endedRentals.map(({ id }) => id))) {
    const { photos: left = [] } = await rentalReports.of(rentalId);
    for (const { category, link } of left) {
      if (link !== undefined) continue;
      const outcome = await sendPhoto(photos, { rentalId, category });
      // What the server has refused twice it will not take at a third try. A network comes back.
      const isOffline = outcome && 'error' in outcome && noAnswerIn(outcome.error);
      if (!isOffline) await rentalReports.dropPhoto(rentalId, category);
    }
    await rentalReports.end(rentalId);
  }
}
