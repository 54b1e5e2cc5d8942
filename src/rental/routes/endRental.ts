import { type RentalReport, reportSources } from '@/services/rental-reports/rentalReport.types';
import { flag, id, list, longRoute, number, oneOf, text } from '@/services/routes/longRoute';

/** What was reported just now. The return adds what the phone has kept for this rental. */
export type EndRentalParams = RentalReport & {
  /** The rental's gid. */
  id: string;
  /** The hull was checked for this return, and is sound. */
  noDamageConfirmed?: boolean;
};

export const endRentalRoute = longRoute<EndRentalParams>('/endRental/[id]', {
  id,
  source: oneOf(reportSources),
  earlyEndReported: flag,
  earlyEndTags: list,
  earlyEndNote: text,
  earlyEndDuration: number,
  noCharge: flag,
  bleUnlockFailed: flag,
  damageReportCompleted: flag,
  noDamageConfirmed: flag,
  damageNote: text,
});
