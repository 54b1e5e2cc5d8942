import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  getHardwareMacAddressToUse,
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { locks } from '@/catalogue/locks';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  disconnectLock,
  fetchLockKeys,
  useLockReport,
  useMarkLockInUse,
  useRecheckRingLock,
  type LockState,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import { BluetoothPermissionModal } from '@/shell/permissions';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';
import { trackBoardReports } from './boardEvents';
import { startLockStep } from './startLockStep';

/**
 * Moves the lock of a step, or waits for the rider to do it, while it is the step's turn and its screen
 * in front.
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
  // Ring locks have none: they are reached by their id at the maker.
  const kind = lock && 'kind' in lock ? lock.kind : undefined;
  const hardwareMac = kind ? getHardwareMacAddressToUse(hardware) : '';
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
  // One that was closed once does not open the camera again by itself.
  const wasClosed = lock?.does === 'await closing' && awaitsRider;
  const isTurn = isInFront && isCurrentStep && !completed && !wasClosed;

  useLockReport(isInFront, reported => {
    lastReport.current = reported;
  });

  const start = useEffectEvent(() => {
    // The lock has an address by now: what an earlier try said no longer holds.
    if (error) onStepError(id, false, '', step.componentType);
    return startLockStep({
      step,
      rental,
      hardwareProduct: hardwareProduct ?? '',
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
      onDone: () => onStepComplete(id, true),
      onCameraClick,
      onError: (message, kind) => onStepError(id, true, message, kind),
      onBluetoothRefused() {
        setNeedsBluetooth(true);
        // Other locks report it under their own names.
        if (lock?.does === 'close ring') {
          void Analytics.track('Bluetooth Permission Required - Lock Hardware', facts);
        }
      },
      onLocking: () => onLockReached(id),
    });
  });

  useEffect(() => {
    if (!isTurn) return;
    const work = start();
    return () => work?.stop();
  }, [isTurn, id, attempt, resolvedMac, hardwareMac]);

  useRecheckRingLock(isTurn && (awaitsRider || lock?.does === 'await cable'), vendorId);

  const trackReports = useEffectEvent(() => trackBoardReports(rental, address));
  const isBoard = kind && locks[kind].isBoard;
  useEffect(() => (isBoard ? trackReports() : undefined), [isBoard, resolvedMac, hardwareMac]);

  return {
    /** Leaves the lock before the rider confirms the step by hand. */
    letGo() {
      lastReport.current = 'unknown';
      void disconnectLock();
    },
    /** Asks for Bluetooth while that is needed. */
    permissionModal: needsBluetooth && isInFront && (
      <BluetoothPermissionModal
        visible
        onDismiss={() => setNeedsBluetooth(false)}
        onAllowed={() => {
          if (isTurn) onStepRetry(id);
        }}
        context={facts}
      />
    ),
  };
}
