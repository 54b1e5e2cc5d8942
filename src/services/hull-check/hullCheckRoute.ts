import { type RentalReport, reportSources } from '@/services/rental-reports/rentalReport.types';
import {
  flag,
  list,
  number,
  oneOf,
  requiredText,
  text,
  typedRoute,
} from '@/services/routes/typedRoute';

/** An early end that the rider has reported. The hull check passes it to the return screen. */
type EarlyEndReport = Pick<
  RentalReport,
  'earlyEndReported' | 'earlyEndTags' | 'earlyEndNote' | 'earlyEndDuration' | 'noCharge'
>;

export type HullCheckParams = EarlyEndReport & {
  rental_id: string;
  /** "startRental" for the check that is due at the start, "endRental" for the one during a return. */
  source?: RentalReport['source'];
  /** Opens the camera for the hull at once. */
  user_reported_no_damage?: boolean;
  /** Opens the damage report at once. */
  user_report_damage?: boolean;
  /** The app has redirected the rider here because the check was still owed. */
  recovery?: boolean;
};

export const hullCheckRoute = typedRoute<HullCheckParams>('/reportIssue/[rental_id]', {
  rental_id: requiredText,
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
