import { useEffect, useEffectEvent, useRef } from 'react';

import {
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { useAuth } from '@/services/auth';
import {
  fetchLockKeys,
  type LockState,
  useLockReport,
  useMarkLockInUse,
  useRecheckRingLock,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';
import { useTrackedBoardReports } from './boardEvents';
import { lockAddressOf } from './lockAddress';
import { startLockStep } from './startLockStep';
import { useBluetoothModal } from './useBluetoothModal';

/**
 * Does the lock work of a step: opens or closes the lock, or waits until the rider has. It runs while
 * the step is the current one and no other screen covers it.
 */
export function useLockStep(props: EndRentalStepFactoryProps) {
  const { step, state, isCurrentStep, isInFront, rental, onStepError } = props;
  const { id, lock } = step;
  const { completed, attempt, awaitsRider } = state;

  const { user } = useAuth();
  const client = useProcedureClient();
  const lastReport = useRef<LockState>('unknown');
  const hardware = rental.hardware ?? {};
  const address = lockAddressOf(lock, hardware, props.resolvedMacAddress);
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware);

  // The lock has closed, and only the photo is missing. Further lock reports must not reopen the camera.
  const awaitsPhoto = lock?.does === 'await closing' && awaitsRider;
  const isActive = isInFront && isCurrentStep && !completed && !awaitsPhoto;

  const { openBluetoothModal, bluetoothModal } = useBluetoothModal(props, () => {
    if (isActive) props.onStepRetry(id);
  });

  useMarkLockInUse(isInFront && lock !== undefined);
  useLockReport(isInFront, reported => {
    lastReport.current = reported;
  });

  const start = useEffectEvent(() => {
    // A restart makes the previous error outdated, such as a MAC address that was missing.
    if (state.error) onStepError(id, false, '', step.componentType);
    return startLockStep({
      step,
      rental,
      hardwareProduct: props.hardwareProduct ?? '',
      address,
      vendorId,
      fetchKeys: () =>
        fetchLockKeys(client, {
          hardwareId: hardware.id,
          vendorId,
          hardwareType: getHardwareProductToEndRentalConfig(hardware),
        }),
      rider: user,
      lastReport: lastReport.current,
      onDone: () => props.onStepComplete(id, true),
      onCameraClick: props.onCameraClick,
      onError: (message, kind) => onStepError(id, true, message, kind),
      onBluetoothRefused: openBluetoothModal,
      onLockReached: () => props.onLockReached(id),
    });
  });

  useEffect(() => {
    if (!isActive) return;
    const lockStep = start();
    return () => lockStep?.stop();
  }, [isActive, id, attempt, address.resolvedMac, address.hardwareMac]);

  useRecheckRingLock(isActive && (awaitsRider || lock?.does === 'await cable'), vendorId);
  useTrackedBoardReports(step, rental, address);

  return { bluetoothModal };
}
