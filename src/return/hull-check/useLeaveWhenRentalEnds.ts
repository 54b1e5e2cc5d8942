import { useQuery } from '@tanstack/react-query';
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useHullCheck } from '@/services/hull-check';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import { hideToast } from '@/shell/toast';

type LeaveOptions = {
  /** False while the rider takes a photo: the operator still wants it after the end of the rental. */
  canLeave: boolean;
};

/** Opens the rental's details if support ends the rental before its hull check is done. */
export function useLeaveWhenRentalEnds(id: string, { canLeave }: LeaveOptions) {
  const isFocused = useIsFocused();
  const { state, dropHullCheck } = useHullCheck();
  const { data } = useQuery(
    useProcedures().rental.queryOptions(oneRentalInput(id), { enabled: state.isBlocked }),
  );
  const mustLeave = canLeave && isFocused && data?.data?.[0]?.status === 'completed';

  const leave = useEffectEvent(() => {
    // Hide the toast that asks for the hull check.
    hideToast();
    void dropHullCheck(id);
    router.replace({ pathname: '/rentalDetails/end/[id]', params: { id } });
  });
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);
}
