export { compressImage } from './compressImage';
export type { PhotoOutcome, PhotoStore, PreparedPhoto, RentalPhoto } from './photoStore';
export { usePhotos } from './usePhotos';
