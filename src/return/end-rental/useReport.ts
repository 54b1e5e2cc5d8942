import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { EndRentalParams } from '@/rental/routes';
import { onReturnToApp } from '@/services/app-state';
import { isRecent, isReported, rentalReports } from '@/services/rental-reports';

import { beginReturn } from '../beginReturn';

export type ReturnParams = EndRentalParams & {
  /** The lock did not open at the start, as far as anybody heard. It is asked once more. */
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

  const navigation = useNavigation();
  const [openedAt] = useState(Date.now);
  // The lock may have opened without a word, and the phone has been in the rider's pocket since.
  const lookAgain = useEffectEvent(() => {
    const isLate = given.bleUnlockFailed && !isRecent(openedAt);
    if (isLate && navigation.isFocused()) beginReturn({ id: given.id });
  });
  useEffect(() => onReturnToApp(() => lookAgain()), []);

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
  if (isReported(news)) await rentalReports.add(id, news);
  const kept = await rentalReports.of(id);
  // Only the return that follows from the failed start promises anything before the lock was asked.
  const mayHaveOpened = kept.bleUnlockFailed && !report.bleUnlockFailed;
  return {
    ...(mayHaveOpened ? { mayHaveOpened } : kept),
    id,
    noDamageConfirmed,
    damageReportCompleted: damageReportCompleted || kept.damageReportCompleted,
  };
}
