export { isRecent } from './isRecent';
export { reportPhotos } from './reportPhotos';
export type { KeptReport, RentalReport, ReportSource } from './rentalReport.types';
export { isOfDamage, isReported, neverOpened, rentalReports } from './rentalReports';
