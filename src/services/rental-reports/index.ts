export type { RentalReport } from './rentalReport.types';
export { isReported, rentalReports } from './rentalReports';
