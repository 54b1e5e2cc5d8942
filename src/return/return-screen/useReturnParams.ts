import { useEffect, useEffectEvent, useState } from 'react';

import type { EndRentalParams } from '@/rental/routes';
import { hasReport, unlockFailedReport, rentalReports } from '@/services/rental-reports';

export type ReturnParams = EndRentalParams & {
  /** The lock did not report open at the start. This return began later, so it may be open by now. */
  mayHaveOpened?: boolean;
};

/**
 * The route's parameters, together with what the rider reported for this rental before going back or
 * closing the app. Undefined until that has been read from the phone.
 */
export function useReturnParams(routeParams: EndRentalParams) {
  const [params, setParams] = useState<ReturnParams>();
  const addKeptReport = useEffectEvent(() => withKeptReport(routeParams));
  useEffect(() => void addKeptReport().then(setParams), []);
  return params;
}

async function withKeptReport(params: EndRentalParams): Promise<ReturnParams> {
  await keepNewReport(params);
  const { id, source, noDamageConfirmed, damageReportCompleted, bleUnlockFailed } = params;
  const { bleUnlockFailed: hadFailedBefore, ...kept } = await rentalReports.get(id);

  // For this return only: the phone does not keep it, since the lock may still prove to have opened.
  const failedUnlock = bleUnlockFailed && !kept.earlyEndReported ? unlockFailedReport : {};
  return {
    ...failedUnlock,
    ...kept,
    id,
    source: kept.source ?? source,
    noDamageConfirmed,
    damageReportCompleted: damageReportCompleted || kept.damageReportCompleted,
    bleUnlockFailed,
    mayHaveOpened: hadFailedBefore && !bleUnlockFailed,
  };
}

async function keepNewReport({ id, noDamageConfirmed, ...report }: EndRentalParams) {
  if (noDamageConfirmed) await rentalReports.takeBackDamage(id);
  // A hull without damage is not kept as checked: a later return has to check it again.
  const isDamaged = report.damageReportCompleted && !noDamageConfirmed;
  const newReport = { ...report, damageReportCompleted: isDamaged };
  if (hasReport(newReport)) await rentalReports.add(id, newReport);
}
