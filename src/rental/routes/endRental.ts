import { type RentalReport, reportSources } from '@/services/rental-reports/rentalReport.types';
import {
  flag,
  list,
  typedRoute,
  number,
  oneOf,
  requiredText,
  text,
} from '@/services/routes/typedRoute';

/** What the rider has just reported. The return screen adds earlier reports that the phone has stored. */
export type EndRentalParams = RentalReport & {
  /** The rental's gid. */
  id: string;
  /** The rider has just checked the hull and found no damage. */
  noDamageConfirmed?: boolean;
};

export const endRentalRoute = typedRoute<EndRentalParams>('/endRental/[id]', {
  id: requiredText,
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
