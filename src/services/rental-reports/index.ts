export { isRecent } from './keptReports';
export { reportPhotos } from './reportPhotos';
export type { KeptReport, RentalReport, ReportSource } from './rentalReport.types';
export { isOfDamage, isReported, rentalReports } from './rentalReports';
