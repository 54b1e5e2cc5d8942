import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useMarkLockInUse, useLockReport } from '@/services/locks';
import { isRecent, rentalReports } from '@/services/rental-reports';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';
import { isLockUnreachable, type StepFlowState } from '@/steps';

import { openReturn } from '../nextScreens';
import type { ReturnParams } from './useReturnParams';

/**
 * For a lock that failed at the start of the rental. If it reports that it is open, or if it does not
 * answer at all, the return starts over with other steps.
 */
export function useRestartForUnopenedLock(
  { id, bleUnlockFailed, mayHaveOpened }: ReturnParams,
  flow: StepFlowState,
  { isEnding }: { isEnding: boolean },
) {
  const mayRestart = useIsFocused() && !isEnding;
  const isListening = mayRestart && Boolean(bleUnlockFailed || mayHaveOpened);
  const [openedAt] = useState(Date.now);
  const [hasLockOpened, setLockOpened] = useState(false);

  const restartWithUsualSteps = () => openReturn({ id });
  const restartWithoutLockSteps = () => openReturn({ id, bleUnlockFailed: true });

  useMarkLockInUse(isListening);
  useLockReport(isListening, state => {
    if (state !== 'unlocked') return;
    setLockOpened(true);
    // The rental stays free if this return ends it, or another one within 15 minutes.
    void rentalReports.setLockOpened(id, 'return');
    // The steps for a lock that stayed closed do not ask the rider to close it.
    if (bleUnlockFailed) restartWithUsualSteps();
  });

  const restartAfterLongAbsence = useEffectEvent(() => {
    // The lock may have opened while the app was in the background and could not hear it.
    if (bleUnlockFailed && mayRestart && !isRecent(openedAt)) restartWithUsualSteps();
  });
  useEffect(() => onReturnToApp(() => restartAfterLongAbsence()), []);

  const isStuck = Boolean(mayHaveOpened) && !hasLockOpened && isLockUnreachable(flow);
  useNavigateWhenDone(isStuck, restartWithoutLockSteps);
}
