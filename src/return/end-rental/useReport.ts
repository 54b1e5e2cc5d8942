import { useEffect, useEffectEvent, useState } from 'react';

import type { EndRentalParams } from '@/rental/routes';
import { hasReport, rentalReports, unlockFailedReport } from '@/services/rental-reports';

export type ReturnParams = EndRentalParams & {
  /** The lock had not opened at the start, as far as anybody heard, and the rider has been away since. */
  mayHaveOpened?: boolean;
};

/**
 * What a return was opened with, and all that was reported for its rental before: by a rider who has
 * gone back since, or closed the app. Undefined until the phone has been asked.
 */
export function useReport(given: EndRentalParams) {
  const [known, setKnown] = useState<ReturnParams>();
  const keep = useEffectEvent(() => withKeptReport(given));
  useEffect(() => void keep().then(setKnown), []);
  return known;
}

async function withKeptReport({
  id,
  noDamageConfirmed,
  damageReportCompleted,
  ...report
}: EndRentalParams): Promise<ReturnParams> {
  if (noDamageConfirmed) await rentalReports.takeBackDamage(id);
  // A hull that was sound has to be looked at again in a later return.
  const news = { ...report, damageReportCompleted: damageReportCompleted && !noDamageConfirmed };
  if (hasReport(news)) await rentalReports.add(id, news);
  const { bleUnlockFailed, ...kept } = await rentalReports.get(id);
  return {
    // Not kept: a lock that is dead at the return may still prove to have opened.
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
