export type { RentalReport } from './rentalReport.types';
export { isRecent, isReported, rentalReports } from './rentalReports';
export { sendLeftPhotos, sendPhoto } from './sendPhotos';
