import { type ReportSource, reportSources } from '@/services/rental-reports/rentalReport.types';
import { flag, id, longRoute, number, oneOf, text } from '@/services/routes/longRoute';

export type IssueReportingParams = {
  rental_id: string;
  scenario?: string;
  /** The key of the unit's end configuration, or its product's name. */
  hardwareType?: string;
  hardwareId?: string;
  source?: ReportSource;
  /** Whole seconds since the rental started. */
  rentalDuration?: number;
};

export const issueReportingRoute = longRoute<IssueReportingParams>('/issueReporting/[rental_id]', {
  rental_id: id,
  scenario: text,
  hardwareType: text,
  hardwareId: text,
  source: oneOf(reportSources),
  rentalDuration: number,
});

export type StartRentalCheckParams = {
  rental_id: string;
  /** The key of the unit's start configuration. */
  hardware_type?: string;
};

/** The check of a unit that was just unlocked. */
export const startRentalCheckRoute = longRoute<StartRentalCheckParams>(
  '/startRentalCheck/[rental_id]',
  { rental_id: id, hardware_type: text },
);

export type RentalReceiptParams = {
  /** The rental's gid. */
  id: string;
  /** The rental ended through an early-end report. */
  earlyEndCompleted?: boolean;
};

export const rentalReceiptRoute = longRoute<RentalReceiptParams>('/rentalReceipt/[id]', {
  id,
  earlyEndCompleted: flag,
});
