export { hullCheckRoute, type HullCheckParams } from '@/services/hull-check/hullCheckRoute';

export { endRentalRoute, type EndRentalParams } from './endRental';
export {
  issueReportingRoute,
  rentalReceiptRoute,
  startRentalCheckRoute,
  type IssueReportingParams,
  type RentalReceiptParams,
  type StartRentalCheckParams,
} from './reports';
export { startRentalRoute, type StartRentalParams } from './startRental';
