import { getHardwareProductToEndRentalConfig } from '@/catalogue/endRentalConfigs';
import { endRentalRoute, issueReportingRoute } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { hasReport, rentalReports } from '@/services/rental-reports';

import { nextScreenForEnd, startTimeOf, type NextScreen } from './nextScreenForEnd';

/** The screen with the "End Rental" button, for the analytics. */
type Source = 'dashboard' | 'rentalDetails' | 'rentalDetailsAxa';

type EndRentalOptions = {
  source: Source;
  /** Chooses the questions of the issue report. By default, the unit's key in `endRentalConfigs`. */
  hardwareType?: string;
  /** The return steps replace the current screen instead of opening over it. */
  replacesScreen?: boolean;
};

/**
 * Opens the return steps. For a ride that has only just begun, it opens an issue report first, unless
 * the rider has made one already.
 */
export async function handleEndRental(
  rental: Rental,
  { source, hardwareType, replacesScreen }: EndRentalOptions,
) {
  const { id, hardware } = rental;
  const now = new Date();
  const nextScreen: NextScreen = hasReport(await rentalReports.get(id))
    ? { to: 'return' }
    : nextScreenForEnd(rental, now);

  if (nextScreen.to === 'report') {
    trackEarlyEnd(id, nextScreen, source);
    issueReportingRoute.open(
      {
        rental_id: id,
        scenario: 'early_end',
        hardwareType: hardwareType ?? getHardwareProductToEndRentalConfig(hardware ?? {}),
        hardwareId: hardware?.id ?? '',
        source: 'endRental',
        rentalDuration: nextScreen.seconds,
      },
      'navigate',
    );
    return;
  }

  if (nextScreen.startIsUnreadable) trackUnreadableStart(rental, now, source);
  endRentalRoute.open({ id }, replacesScreen ? 'replace' : 'navigate');
}

type IssueReport = Extract<NextScreen, { to: 'report' }>;

function trackEarlyEnd(rental_id: string, { seconds, graceSeconds }: IssueReport, source: Source) {
  void Analytics.track('early_end_redirect_to_issue_reporting', {
    rental_id,
    duration_seconds: seconds,
    grace_period: graceSeconds,
    source,
  });
}

function trackUnreadableStart(rental: Rental, now: Date, source: Source) {
  void Analytics.track('Invalid Rental Start Time', {
    start_time_str: startTimeOf(rental),
    timestamp: now.toISOString(),
    ...(source !== 'dashboard' && { rental_id: rental.id }),
  });
}
