import { type ReportSource, reportSources } from '@/services/rental-reports/rentalReport.types';
import { flag, typedRoute, number, oneOf, requiredText, text } from '@/services/routes/typedRoute';

export type IssueReportingParams = {
  rental_id: string;
  scenario?: string;
  /** The unit's type: a key of `endRentalConfigs`, or the product's name. */
  hardwareType?: string;
  hardwareId?: string;
  source?: ReportSource;
  /** Whole seconds since the rental started. */
  rentalDuration?: number;
};

export const issueReportingRoute = typedRoute<IssueReportingParams>('/issueReporting/[rental_id]', {
  rental_id: requiredText,
  scenario: text,
  hardwareType: text,
  hardwareId: text,
  source: oneOf(reportSources),
  rentalDuration: number,
});

export type StartRentalCheckParams = {
  rental_id: string;
  /** The unit's type: a key of `startRentalConfigs`. */
  hardware_type?: string;
};

export const startRentalCheckRoute = typedRoute<StartRentalCheckParams>(
  '/startRentalCheck/[rental_id]',
  { rental_id: requiredText, hardware_type: text },
);

export type RentalReceiptParams = {
  /** The rental's gid. */
  id: string;
  /** The rider ended the rental soon after its start and reported what was wrong. */
  earlyEndCompleted?: boolean;
};

export const rentalReceiptRoute = typedRoute<RentalReceiptParams>('/rentalReceipt/[id]', {
  id: requiredText,
  earlyEndCompleted: flag,
});
