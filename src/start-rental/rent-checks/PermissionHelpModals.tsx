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

/** The dialogs that explain how to allow the phone's location or Bluetooth. */
export function PermissionHelpModals({ help, onDismiss, unit, rider }: PermissionHelpModalsProps) {
  const context = { hardware_id: unit.id, user_id: rider.metadata.id };
  const permission = help?.show === 'location help' ? help.permission : undefined;
  const isLocationDenied = !!permission;
  const locationProperties = { ...context, permission_status: permission?.status };

  const dismissOnceAllowed = useEffectEvent(async () => {
    if ((await ensureRentalPermissions()).success) onDismiss();
  });
  useEffect(() => {
    if (!isLocationDenied) return;
    return onReturnToApp(() => void dismissOnceAllowed());
  }, [isLocationDenied]);

  return (
    <>
      <LocationPermissionModal
        visible={isLocationDenied}
        permissionStatus={permission}
        onOpenSettings={() => {
          void Analytics.track('Location Settings Opened', locationProperties);
          void openLocationSettings();
        }}
        onDismiss={() => {
          void Analytics.track('Location Permission - Dismissed', locationProperties);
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
