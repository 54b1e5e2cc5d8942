import { type ReportSource, reportSources } from '@/services/rental-reports/rentalReport.types';

import { flag, id, longRoute, number, oneOf, text } from './longRoute';

/** The hull check and damage report of a rental. */
export type ReportIssueParams = {
  rental_id: string;
  /** "startRental" before the ride, "endRental" during its return. */
  source?: ReportSource;
  /** Opens the camera for the hull at once. */
  user_reported_no_damage?: boolean;
  /** Opens the damage report at once. */
  user_report_damage?: boolean;
  /** The rider was led back here, since the check was still owed. */
  recovery?: boolean;
};

export const reportIssueRoute = longRoute<ReportIssueParams>('/reportIssue/[rental_id]', {
  rental_id: id,
  source: oneOf(reportSources),
  user_reported_no_damage: flag,
  user_report_damage: flag,
  recovery: flag,
});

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

/** The check of a unit that was just unlocked. */
export const startRentalCheckRoute = longRoute<{
  rental_id: string;
  /** The key of the unit's start configuration. */
  hardware_type?: string;
}>('/startRentalCheck/[rental_id]', { rental_id: id, hardware_type: text });

export const rentalReceiptRoute = longRoute<{
  /** The rental's gid. */
  id: string;
  /** The rental ended through an early-end report. */
  earlyEndCompleted?: boolean;
}>('/rentalReceipt/[id]', { id, earlyEndCompleted: flag });
