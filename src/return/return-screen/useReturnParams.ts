import { useEffect, useEffectEvent, useState } from 'react';

import type { EndRentalParams } from '@/rental/routes';
import { hasReport, unlockFailedReport, rentalReports } from '@/services/rental-reports';

export type ReturnParams = EndRentalParams & {
  /** The lock did not report open at the start of the rental, but may have opened before this return. */
  mayHaveOpened?: boolean;
};

/**
 * The route's parameters, together with what the rider reported for this rental before going back or
 * closing the app. Undefined until that has been read from the phone.
 */
export function useReturnParams(routeParams: EndRentalParams) {
  const [params, setParams] = useState<ReturnParams>();
  const syncParams = useEffectEvent(() => syncWithStoredReport(routeParams));
  useEffect(() => void syncParams().then(setParams), []);
  return params;
}

async function syncWithStoredReport(params: EndRentalParams): Promise<ReturnParams> {
  await storeNewReport(params);
  const { id, source, noDamageConfirmed, damageReportCompleted, bleUnlockFailed } = params;
  const { bleUnlockFailed: hadFailedBefore, ...stored } = await rentalReports.get(id);

  // The failed unlock counts for this return, but is not stored: the lock may turn out to have opened.
  const failedUnlock = bleUnlockFailed && !stored.earlyEndReported ? unlockFailedReport : {};
  return {
    ...failedUnlock,
    ...stored,
    id,
    source: stored.source ?? source,
    noDamageConfirmed,
    damageReportCompleted: damageReportCompleted || stored.damageReportCompleted,
    bleUnlockFailed,
    mayHaveOpened: hadFailedBefore && !bleUnlockFailed,
  };
}

async function storeNewReport({ id, noDamageConfirmed, ...report }: EndRentalParams) {
  if (noDamageConfirmed) await rentalReports.takeBackDamage(id);
  // A check that found no damage is not stored: a later return has to check the hull again.
  const isDamaged = report.damageReportCompleted && !noDamageConfirmed;
  const newReport = { ...report, damageReportCompleted: isDamaged };
  if (hasReport(newReport)) await rentalReports.add(id, newReport);
}
