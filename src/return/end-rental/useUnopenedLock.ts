import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { onReturnToApp } from '@/services/app-state';
import { useLockReport, useMarkLockInUse } from '@/services/locks';
import { isRecent, rentalReports } from '@/services/rental-reports';
import { useLeadOn } from '@/shell/useLeadOn';
import { isLockDead, type StepFlowState } from '@/steps';

import { beginReturn } from '../nextScreens';
import type { ReturnParams } from './useReport';

/**
 * The lock that was given up at the start. The return that follows at once believes it closed, and
 * begins anew when it opens after all, or may have: its rider has been away. A later return asks the
 * lock, and begins anew without one that is dead.
 */
export function useUnopenedLock(
  { id, bleUnlockFailed, mayHaveOpened }: ReturnParams,
  flow: StepFlowState,
  isEnding: boolean,
) {
  const isInFront = useIsFocused() && !isEnding;
  const isHeard = isInFront && Boolean(bleUnlockFailed || mayHaveOpened);
  const [begunAt] = useState(Date.now);
  const [hasOpened, setHasOpened] = useState(false);

  useMarkLockInUse(isHeard);
  useLockReport(isHeard, state => {
    if (state !== 'unlocked') return;
    setHasOpened(true);
    // This return stays free. Who leaves it may use the unit.
    void rentalReports.setLockOpened(id, 'return');
    if (bleUnlockFailed) beginReturn({ id });
  });

  const lookAgain = useEffectEvent(() => {
    if (bleUnlockFailed && isInFront && !isRecent(begunAt)) beginReturn({ id });
  });
  useEffect(() => onReturnToApp(() => lookAgain()), []);

  const isDead = Boolean(mayHaveOpened) && !hasOpened && isLockDead(flow);
  useLeadOn(isDead, () => beginReturn({ id, bleUnlockFailed: true }));
}
