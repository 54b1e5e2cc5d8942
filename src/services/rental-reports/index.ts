export { reportPhotos } from './reportPhotos';
export type { KeptReport, RentalReport, ReportSource } from './rentalReport.types';
export { isOfDamage, isRecent, isReported, rentalReports } from './rentalReports';
