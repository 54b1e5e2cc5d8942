import { type RentalReport, reportSources } from '@/services/rental-reports/rentalReport.types';
import { flag, id, list, longRoute, number, oneOf, text } from '@/services/routes/longRoute';

/** What was reported before, for the return that follows. */
type Returned = Pick<
  RentalReport,
  'earlyEndReported' | 'earlyEndTags' | 'earlyEndNote' | 'earlyEndDuration' | 'noCharge'
>;

/** The hull check and damage report of a rental. */
export type HullCheckParams = Returned & {
  rental_id: string;
  /** "startRental" before the ride, "endRental" during its return. */
  source?: RentalReport['source'];
  /** Opens the camera for the hull at once. */
  user_reported_no_damage?: boolean;
  /** Opens the damage report at once. */
  user_report_damage?: boolean;
  /** The rider was led back here, since the check was still owed. */
  recovery?: boolean;
};

export const hullCheckRoute = longRoute<HullCheckParams>('/reportIssue/[rental_id]', {
  rental_id: id,
  source: oneOf(reportSources),
  user_reported_no_damage: flag,
  user_report_damage: flag,
  recovery: flag,
  earlyEndReported: flag,
  earlyEndTags: list,
  earlyEndNote: text,
  earlyEndDuration: number,
  noCharge: flag,
});
