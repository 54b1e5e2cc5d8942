export { compressImage } from './compressImage';
export { waitBrieflyFor } from './waitBrieflyFor';
export type { PhotoOutcome, PhotoUploader, PreparedPhoto, RentalPhoto } from './photoUploader';
export { usePhotoUploader } from './usePhotoUploader';
