export { isRecent } from './isRecent';
export { reportPhotos } from './reportPhotos';
export type { RentalReport, ReportSource, StoredReport } from './rentalReport.types';
export { hasReport, isDamagePhoto, rentalReports, unlockFailedReport } from './rentalReports';
