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

import type { Help } from './useStartRoad';

type RoadHelpProps = {
  help: Help | undefined;
  onDismiss: () => void;
  unit: Hardware;
  rider: SessionUser;
};

/** How to allow what the rental needs of the phone. */
export function RoadHelp({ help, onDismiss, unit, rider }: RoadHelpProps) {
  const context = { hardware_id: unit.id, user_id: rider.metadata.id };
  const permission = help?.show === 'location help' ? help.permission : undefined;
  const location = { ...context, permission_status: permission?.status };

  const lookAgain = useEffectEvent(async () => {
    if ((await ensureRentalPermissions()).success) onDismiss();
  });
  const isWaiting = !!permission;
  useEffect(() => (isWaiting ? onReturnToApp(() => void lookAgain()) : undefined), [isWaiting]);

  return (
    <>
      <LocationPermissionModal
        visible={!!permission}
        permissionStatus={permission}
        onOpenSettings={() => {
          void Analytics.track('Location Settings Opened', location);
          void openLocationSettings();
        }}
        onDismiss={() => {
          void Analytics.track('Location Permission - Dismissed', location);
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
