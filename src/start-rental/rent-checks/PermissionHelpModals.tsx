import { useEffect, useEffectEvent } from 'react';

import { Analytics } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import type { SessionUser } from '@/services/auth';
import { ensureRentalPermissions } from '@/services/permissions';
import type { Hardware } from '@/services/records';
import {
  BluetoothPermissionModal,
  LocationPermissionModal,
  openLocationSettings,
} from '@/shell/permissions';

import type { PermissionHelp } from './useRentChecks';

type PermissionHelpModalsProps = {
  help: PermissionHelp | undefined;
  onDismiss: () => void;
  unit: Hardware;
  rider: SessionUser;
};

/** Tells the rider how to allow the location or Bluetooth, until the rider dismisses it. */
export function PermissionHelpModals({ help, onDismiss, unit, rider }: PermissionHelpModalsProps) {
  const context = { hardware_id: unit.id, user_id: rider.metadata.id };
  const permission = help?.show === 'location help' ? help.permission : undefined;
  const locationEvent = { ...context, permission_status: permission?.status };

  const dismissOnceAllowed = useEffectEvent(async () => {
    if ((await ensureRentalPermissions()).success) onDismiss();
  });
  const isLocationDenied = !!permission;
  useEffect(() => {
    if (!isLocationDenied) return;
    return onReturnToApp(() => void dismissOnceAllowed());
  }, [isLocationDenied]);

  return (
    <>
      <LocationPermissionModal
        visible={!!permission}
        permissionStatus={permission}
        onOpenSettings={() => {
          void Analytics.track('Location Settings Opened', locationEvent);
          void openLocationSettings();
        }}
        onDismiss={() => {
          void Analytics.track('Location Permission - Dismissed', locationEvent);
          onDismiss();
        }}
      />
      <BluetoothPermissionModal
        visible={help?.show === 'bluetooth help'}
        onDismiss={onDismiss}
        context={context}
      />
    </>
  );
}
