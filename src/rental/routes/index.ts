export { endRentalRoute, type EndRentalParams } from './endRental';
export {
  issueReportingRoute,
  rentalReceiptRoute,
  reportIssueRoute,
  startRentalCheckRoute,
  type IssueReportingParams,
  type ReportIssueParams,
} from './reports';
export { startRentalRoute, type StartRentalParams } from './startRental';
