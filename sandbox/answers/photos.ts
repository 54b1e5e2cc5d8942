import { type RiderContext, SandboxError } from '../context';
import { nextNumber } from '../world';
import { gid } from '../world/ids';
import type { RentalPhoto } from '../world/rentals';
import type { MutationsNamed } from './answers.types';
import { findOrRefuse, findOwnRental } from './find';
import { waiveCost } from './rentals';

/** A photo takes three calls: one for an upload URL, the upload, and one that confirms it. */
export const photoMutations: MutationsNamed<
  'getEndRentalImageUploadUrlV2' | 'confirmEndRentalImageUpload' | 'confirmDataImage'
> = {
  getEndRentalImageUploadUrlV2({ rental_id, url, category, note }, context) {
    const { photos } = findOwnRental(rental_id, context);
    if (Boolean(url) !== Boolean(category)) {
      throw new SandboxError('A report photo needs both "url" and "category"');
    }
    const id = gid('photo', nextNumber(context.world));
    const fileName = `rentals/${rental_id}/${id}.png`;
    photos.push({ id, category, note, fileName, isConfirmed: false });
    return {
      data: { upload_url: context.uploadUrl(fileName, 'image/png'), image_id: id },
    };
  },

  confirmEndRentalImageUpload({ rental_id, erp_tag, erp_note }, context) {
    const { photos } = findOwnRental(rental_id, context);
    const photo = findOrRefuse(photos.toReversed(), 'photo', ({ category }) => !category);
    Object.assign(photo, { tag: erp_tag, note: erp_note });
    return { data: { image_url: confirmPhoto(photo, context) } };
  },

  confirmDataImage({ body: { rental_id, category, image_id, note } }, context) {
    const rental = findOwnRental(rental_id, context);
    const photo = findOrRefuse(
      rental.photos.toReversed(),
      'photo',
      each => each.category === category && (!image_id || each.id === image_id),
    );
    photo.note = note ?? photo.note;
    const link = confirmPhoto(photo, context);
    // A rental is free if its unit was damaged before the ride.
    if (category === 'damage_photo_start') waiveCost(rental, context);
    return { data: [{ link }] };
  },
};

function confirmPhoto(photo: RentalPhoto, { fileUrl, hasFile }: RiderContext) {
  if (!hasFile(photo.fileName)) throw new SandboxError('This photo was never uploaded');
  photo.isConfirmed = true;
  return fileUrl(photo.fileName);
}
