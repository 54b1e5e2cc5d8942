import { useState } from 'react';

import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { BluetoothPermissionModal } from '@/shell/permissions';

import type { EndRentalStepFactoryProps } from '../stepFactory.types';

/** The modal that opens when a step needs Bluetooth for its lock and the rider has refused it. */
export function useBluetoothModal(
  { step, rental, isInFront }: EndRentalStepFactoryProps,
  onAllowed: () => void,
) {
  const { metadata } = useAuth().user;
  const [isOpen, setOpen] = useState(false);
  const context = {
    hardware_id: rental.hardware?.id,
    user_id: metadata.id,
    step_id: step.id,
    rental_id: rental.id,
  };

  function openBluetoothModal() {
    setOpen(true);
    // For Omni locks and controller boards, `startLockStep` tracks events of their own.
    if (step.lock?.does === 'close ring') {
      void Analytics.track('Bluetooth Permission Required - Lock Hardware', context);
    }
  }

  return {
    openBluetoothModal,
    bluetoothModal: isOpen && isInFront && (
      <BluetoothPermissionModal
        visible
        onDismiss={() => setOpen(false)}
        onAllowed={onAllowed}
        context={context}
      />
    ),
  };
}
