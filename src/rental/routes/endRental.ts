import { type RentalReport, reportSources } from '@/services/rental-reports/rentalReport.types';
import { flag, id, list, longRoute, number, oneOf, text } from '@/services/routes/longRoute';

/** What the rider has just reported. The return screen adds earlier reports that the phone has stored. */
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
