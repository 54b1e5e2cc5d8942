import { useEffect, useEffectEvent, useState } from 'react';

import type { EndRentalParams } from '@/rental/routes';
import { isReported, rentalReports } from '@/services/rental-reports';

/**
 * What a return was opened with, and all that was reported for its rental before: by a rider who has
 * gone back since, or closed the app. Undefined until the phone has been asked.
 */
export function useReport(given: EndRentalParams) {
  const [known, setKnown] = useState<EndRentalParams>();
  const keep = useEffectEvent(() => withKeptReport(given));
  useEffect(() => void keep().then(setKnown), []);

  function setLockOpened() {
    void rentalReports.setLockOpened(given.id, 'return');
    if (known?.bleUnlockFailed) setKnown({ ...known, bleUnlockFailed: false });
  }

  return { params: known, setLockOpened };
}

async function withKeptReport({
  id,
  noDamageConfirmed,
  damageReportCompleted,
  ...report
}: EndRentalParams): Promise<EndRentalParams> {
  if (noDamageConfirmed) await rentalReports.takeBackDamage(id);
  // A hull that was sound has to be looked at again in a later return.
  const news = { ...report, damageReportCompleted: damageReportCompleted && !noDamageConfirmed };
  if (isReported(news)) await rentalReports.add(id, news);
  const kept = await rentalReports.of(id);
  return {
    ...kept,
    id,
    noDamageConfirmed,
    damageReportCompleted: damageReportCompleted || kept.damageReportCompleted,
  };
}
