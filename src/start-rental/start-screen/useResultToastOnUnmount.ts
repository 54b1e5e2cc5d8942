import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import type { StartRentalParams } from '@/rental/routes';

import { showStartResult } from '../runner/showStartResult';
import type { useStartRental } from '../runner/useStartRental';

/**
 * Shows a toast with the result of the start if the start screen unmounts while another screen covers it:
 * a rider who goes home from that other screen has not seen the result yet.
 */
export function useResultToastOnUnmount(
  params: StartRentalParams,
  start: ReturnType<typeof useStartRental>,
) {
  const isFocused = useIsFocused();

  const showResult = useEffectEvent(() => {
    // While it is focused, the start screen shows the result itself.
    if (!isFocused) showStartResult(params, start);
  });
  useEffect(() => () => showResult(), []);
}
