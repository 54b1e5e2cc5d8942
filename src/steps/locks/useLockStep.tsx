import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  getHardwareMacAddressToUse,
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { lockTraits } from '@/catalogue/locks';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  disconnectLock,
  fetchLockKeys,
  type LockState,
  useLockReport,
  useMarkLockInUse,
  useRecheckRingLock,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import { BluetoothPermissionModal } from '@/shell/permissions';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';
import { trackBoardReports } from './boardEvents';
import { startLockStep } from './startLockStep';

/**
 * Does the lock work of a step: opens or closes the lock, or waits until the rider has. It runs while
 * the step is the current one and no other screen covers it.
 */
export function useLockStep({
  step,
  state,
  isCurrentStep,
  isInFront,
  rental,
  hardwareProduct,
  resolvedMacAddress,
  onStepComplete,
  onStepError,
  onStepRetry,
  onLockReached,
  onCameraClick,
}: EndRentalStepFactoryProps) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const [needsBluetooth, setNeedsBluetooth] = useState(false);
  const lastReport = useRef<LockState>('unknown');

  const { id, lock } = step;
  const { completed, error, attempt, awaitsRider } = state;
  const hardware = rental.hardware ?? {};
  // Ring locks have no kind and need no MAC address: the phone finds them by their vendor id.
  const lockKind = lock && 'kind' in lock ? lock.kind : undefined;
  const hardwareMac = lockKind ? getHardwareMacAddressToUse(hardware) : '';
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware);
  const resolvedMac = resolvedMacAddress ?? '';
  const address = { resolvedMac, hardwareMac };
  const facts = {
    hardware_id: hardware.id,
    user_id: user.metadata.id,
    step_id: id,
    rental_id: rental.id,
  };
  useMarkLockInUse(isInFront && lock !== undefined);
  // A lock that was already reported closed must not open the camera a second time.
  const wasClosed = lock?.does === 'await closing' && awaitsRider;
  const isActive = isInFront && isCurrentStep && !completed && !wasClosed;

  useLockReport(isInFront, reported => {
    lastReport.current = reported;
  });

  function askForBluetooth() {
    setNeedsBluetooth(true);
    // Omni locks and controller boards have their own events for this, in `startLockStep`.
    if (lock?.does === 'close ring') {
      void Analytics.track('Bluetooth Permission Required - Lock Hardware', facts);
    }
  }

  const fetchKeys = () =>
    fetchLockKeys(client, {
      hardwareId: hardware.id,
      vendorId,
      hardwareType: getHardwareProductToEndRentalConfig(hardware),
    });

  const start = useEffectEvent(() => {
    // A restart makes the previous error outdated, such as a MAC address that was missing.
    if (error) onStepError(id, false, '', step.componentType);
    return startLockStep({
      step,
      rental,
      hardwareProduct: hardwareProduct ?? '',
      address,
      vendorId,
      fetchKeys,
      rider: user,
      lastReport: lastReport.current,
      onDone: () => onStepComplete(id, true),
      onCameraClick,
      onError: (message, errorKind) => onStepError(id, true, message, errorKind),
      onBluetoothRefused: askForBluetooth,
      onLockReached: () => onLockReached(id),
    });
  });

  useEffect(() => {
    if (!isActive) return;
    const lockStep = start();
    return () => lockStep?.stop();
  }, [isActive, id, attempt, resolvedMac, hardwareMac]);

  useRecheckRingLock(isActive && (awaitsRider || lock?.does === 'await cable'), vendorId);

  const trackReports = useEffectEvent(() => trackBoardReports(rental, address));
  const isBoard = lockKind && lockTraits[lockKind].isBoard;
  useEffect(() => (isBoard ? trackReports() : undefined), [isBoard, resolvedMac, hardwareMac]);

  return {
    /** For steps that only the rider can confirm. */
    disconnect() {
      lastReport.current = 'unknown';
      void disconnectLock();
    },
    /** Shown after Bluetooth was refused. */
    permissionModal: needsBluetooth && isInFront && (
      <BluetoothPermissionModal
        visible
        onDismiss={() => setNeedsBluetooth(false)}
        onAllowed={() => {
          if (isActive) onStepRetry(id);
        }}
        context={facts}
      />
    ),
  };
}
