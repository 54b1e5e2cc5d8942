import { getHardwareProductToEndRentalConfig } from '@/catalogue/endRentalConfigs';
import { endRentalRoute, issueReportingRoute } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { hasReport, rentalReports } from '@/services/rental-reports';

import { judgeEnd, startTextOf } from './endRentalRule';

type Press = {
  /** Where the button is, for the analytics. */
  source: 'dashboard' | 'rentalDetails' | 'rentalDetailsAxa';
  /** How issue reporting is told the kind of hardware; without it, by its way to be returned. */
  hardwareType?: string;
  /** The return takes the place of the screen with the button. */
  replacesScreen?: boolean;
};

/**
 * Leads to the return steps, or first to a report of what was wrong where the ride has only just
 * begun and none was made yet.
 */
export async function handleEndRental(
  rental: Rental,
  { source, hardwareType, replacesScreen }: Press,
) {
  const { id, hardware } = rental;
  const now = new Date();
  const next = hasReport(await rentalReports.get(id))
    ? ({ to: 'return' } as const)
    : judgeEnd(rental, now);

  if (next.to === 'report') {
    void Analytics.track('early_end_redirect_to_issue_reporting', {
      rental_id: id,
      duration_seconds: next.seconds,
      grace_period: next.graceSeconds,
      source,
    });
    issueReportingRoute.open(
      {
        rental_id: id,
        scenario: 'early_end',
        hardwareType: hardwareType ?? getHardwareProductToEndRentalConfig(hardware ?? {}),
        hardwareId: hardware?.id ?? '',
        source: 'endRental',
        rentalDuration: next.seconds,
      },
      'navigate',
    );
    return;
  }

  if ('startIsUnreadable' in next) {
    void Analytics.track('Invalid Rental Start Time', {
      start_time_str: startTextOf(rental),
      timestamp: now.toISOString(),
      ...(source !== 'dashboard' && { rental_id: id }),
    });
  }
  endRentalRoute.open({ id }, replacesScreen ? 'replace' : 'navigate');
}
