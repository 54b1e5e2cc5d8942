export { compressImage } from './compressImage';
export { forAWhile } from './forAWhile';
export type { PhotoOutcome, PhotoStore, PreparedPhoto, RentalPhoto } from './photoStore';
export { usePhotos } from './usePhotos';
