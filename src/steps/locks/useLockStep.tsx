import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  getHardwareMacAddressToUse,
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  disconnectLock,
  fetchLockKeys,
  parseLockState,
  useLockEvent,
  type LockState,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import { BluetoothPermissionModal } from '@/shell/permissions';

import { trackBoardReports } from './boardEvents';
import type { LockStep, LockStepProps } from './lockStep.types';
import { startLockStep } from './startLockStep';

/** Moves the lock of a step, or waits for the rider to do it, while it is the step's turn. */
export function useLockStep({
  step,
  isCurrentStep,
  completed,
  attempt,
  rental,
  hardwareProduct,
  resolvedMacAddress: resolvedMac,
  onStepComplete,
  onStepError,
  onCameraClick,
}: LockStepProps): LockStep {
  const { user } = useAuth();
  const client = useProcedureClient();
  const [lockingAttempt, setLockingAttempt] = useState<number>();
  const [needsBluetooth, setNeedsBluetooth] = useState(false);
  const lastReport = useRef<LockState>('unknown');
  const hasFailed = useRef(false);
  const openedAt = useRef<number>(undefined);

  const { id, lock } = step;
  const hardware = rental.hardware ?? {};
  // Ring locks have none: they are reached by their id at the maker.
  const kind = lock && 'kind' in lock ? lock.kind : undefined;
  const hardwareMac = kind ? getHardwareMacAddressToUse(hardware) : '';
  const address = { resolvedMac, hardwareMac };
  const facts = {
    hardware_id: hardware.id,
    user_id: user.metadata.id,
    step_id: id,
    rental_id: rental.id,
  };
  const isTurn = isCurrentStep && !completed;

  useLockEvent('onLockStateChange', ({ value }) => {
    lastReport.current = parseLockState(value);
  });

  const start = useEffectEvent(() => {
    const isRetry = hasFailed.current;
    hasFailed.current = false;

    // A list that starts over must not open a locker that the rider has just closed.
    const wasOpened = openedAt.current !== undefined && openedAt.current !== attempt;
    openedAt.current = undefined;
    if (wasOpened) return undefined;

    return startLockStep({
      step,
      rental,
      hardwareProduct,
      address,
      vendorId: lock?.does === 'close ring' ? getHardwareVendorIdToEndRentalConfig(hardware) : null,
      fetchKeys: () =>
        fetchLockKeys(client, {
          hardwareId: hardware.id,
          vendorId: getHardwareVendorIdToEndRentalConfig(hardware),
          hardwareType: getHardwareProductToEndRentalConfig(hardware),
        }),
      rider: user,
      lastReport: lastReport.current,
      isRetry,
      onDone() {
        openedAt.current = attempt;
        onStepComplete(id, true);
      },
      onCameraClick,
      onError(message, kind) {
        hasFailed.current = true;
        onStepError(id, true, message, kind);
      },
      onBluetoothRefused() {
        setNeedsBluetooth(true);
        // Other locks report it under their own names.
        if (lock?.does === 'close ring') {
          void Analytics.track('Bluetooth Permission Required - Lock Hardware', facts);
        }
      },
      onLocking: () => setLockingAttempt(attempt),
    });
  });

  useEffect(() => {
    if (!isTurn) return;
    const work = start();
    return () => work?.stop();
  }, [isTurn, id, attempt, resolvedMac, hardwareMac]);

  const trackReports = useEffectEvent(() => trackBoardReports(rental, address));
  useEffect(
    () => (kind === 'velkaro' ? trackReports() : undefined),
    [kind, resolvedMac, hardwareMac],
  );

  return {
    isLocking: lockingAttempt === attempt,
    letGo() {
      lastReport.current = 'unknown';
      void disconnectLock();
    },
    permissionModal: needsBluetooth && (
      <BluetoothPermissionModal
        visible
        onDismiss={() => setNeedsBluetooth(false)}
        context={facts}
      />
    ),
  };
}
