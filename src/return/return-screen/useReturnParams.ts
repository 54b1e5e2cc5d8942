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

async function withKeptReport({
  id,
  noDamageConfirmed,
  damageReportCompleted,
  ...report
}: EndRentalParams): Promise<ReturnParams> {
  if (noDamageConfirmed) await rentalReports.takeBackDamage(id);
  // A hull without damage is not kept as checked: a later return has to check it again.
  const isDamaged = damageReportCompleted && !noDamageConfirmed;
  const newReport = { ...report, damageReportCompleted: isDamaged };
  if (hasReport(newReport)) await rentalReports.add(id, newReport);

  const { bleUnlockFailed, ...kept } = await rentalReports.get(id);
  return {
    // For this return only: the phone does not keep it, since the lock may still prove to have opened.
    ...(report.bleUnlockFailed && !kept.earlyEndReported && unlockFailedReport),
    ...kept,
    id,
    source: kept.source ?? report.source,
    noDamageConfirmed,
    damageReportCompleted: damageReportCompleted || kept.damageReportCompleted,
    bleUnlockFailed: report.bleUnlockFailed,
    mayHaveOpened: bleUnlockFailed && !report.bleUnlockFailed,
  };
}
