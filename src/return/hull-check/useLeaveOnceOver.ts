import { useQuery } from '@tanstack/react-query';
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useHullCheck } from '@/services/hull-check';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import { hideToast } from '@/shell/toast';

/** Support may have ended the rental meanwhile. What the rider is photographing is still wanted. */
export function useLeaveOnceOver(id: string, isIdle: boolean) {
  const isFocused = useIsFocused();
  const { state, setRentalEnded } = useHullCheck();
  const { data } = useQuery(
    useProcedures().rental.queryOptions(oneRentalInput(id), { enabled: state.isBlocked }),
  );
  const mustLeave = isIdle && isFocused && data?.data?.[0]?.status === 'completed';

  const leave = useEffectEvent(() => {
    // The one that asks for the check.
    hideToast();
    void setRentalEnded(id);
    router.replace({ pathname: '/rentalDetails/end/[id]', params: { id } });
  });
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);
}
