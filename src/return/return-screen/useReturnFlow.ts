import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useBackAction, useDisableGestures } from '@/shell/back-button';
import { useStepFlow } from '@/steps';

import { useEnding } from '../ending/useEnding';
import { openRide } from '../nextScreens';
import { chooseReturnSteps } from './chooseReturnSteps';
import { useEndCoordinates } from './useEndCoordinates';
import { useLockReminder } from './useLockReminder';
import type { LoadedRental } from './useRentalToReturn';
import { useRestartForUnopenedLock } from './useRestartForUnopenedLock';
import type { ReturnParams } from './useReturnParams';

export type ReturnFlowOptions = LoadedRental & { params: ReturnParams };

/** Holds the state of a return's steps, and ends the rental after the last one. */
export function useReturnFlow(
  { params, rental, system, bikeRoomMac }: ReturnFlowOptions,
  camera: { isOpen: boolean; open: () => void },
) {
  const { id } = params;
  const { metadata } = useAuth().user;
  // Read only once: settings that load late must not change the steps that the rider has begun.
  const [skipsPhoto] = useState(system?.enable_photo_end_rental === false);
  const { config, productKey } = chooseReturnSteps(rental.hardware ?? {}, {
    bleUnlockFailed: params.bleUnlockFailed,
    mayHaveOpened: params.mayHaveOpened,
    bikeRoomMac,
    skipsPhoto,
    hasVoucher: Boolean(rental.billing?.coupon?.id),
    isHullChecked: params.damageReportCompleted,
  });
  const { findEndCoordinates, handleLocationResolved } = useEndCoordinates(id, system);
  const ending = useEnding({ rental, system, productKey, params, findEndCoordinates });
  const { isEnding, handleEndRentalAfterPhoto } = ending;

  const { flow, stepProps, barContent } = useStepFlow(config, {
    // A lock that reports late must not open the camera again while the rental is ending.
    onCameraClick: skipsPhoto || isEnding ? undefined : camera.open,
    onAllDone: () => void handleEndRentalAfterPhoto(),
    onRetry: step => void Analytics.track('End Rental Retry Clicked', { rental_id: id, step }),
    onContinue: () => trackContinuedDespiteLocation(id, metadata.id),
    onCancel: () => openRide(id),
  });
  useLockReminder(rental, flow, { isCameraOpen: camera.isOpen });
  useRestartForUnopenedLock(params, flow, { isEnding });

  // The camera has its own back action.
  const ignoresBack = isEnding && !camera.isOpen;
  useBackAction(ignoresBack ? () => {} : undefined);
  // An iPhone's back swipe runs no back action, and would leave the return with its lock open.
  useDisableGestures(true);

  // Ended by support, or by an earlier request whose answer was lost.
  const isAlreadyEnded = ending.phase === 'not begun' && rental.status === 'completed';

  // The return of a locker that never opened has no steps: its rental ends as soon as the screen opens.
  const endWithoutSteps = useEffectEvent(() => {
    if (config.steps.length === 0 && !isAlreadyEnded) void handleEndRentalAfterPhoto();
  });
  useEffect(() => endWithoutSteps(), []);

  return {
    steps: config.steps,
    productKey,
    stepProps,
    barContent,
    handleLocationResolved,
    ending,
    isAlreadyEnded,
  };
}

function trackContinuedDespiteLocation(rental_id: string, user_id?: string | null) {
  const timestamp = new Date().toISOString();
  void Analytics.track('Location Check Continue Despite Error', { rental_id, user_id, timestamp });
}
