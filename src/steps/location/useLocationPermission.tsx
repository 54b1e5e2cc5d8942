import { useEffect, useState } from 'react';

import { Analytics } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import {
  ensureExactPosition,
  ensureRentalPermissions,
  type PermissionResult,
} from '@/services/permissions';
import { LocationPermissionModal, openLocationSettings } from '@/shell/permissions';

type EnsurePermission = () => Promise<{ success: boolean; result: PermissionResult }>;

/** Asks for permission to use the location. If it is refused, a modal leads to the phone's settings. */
export function useLocationPermission(rentalId: string) {
  const { user } = useAuth();
  const [refusal, setRefusal] = useState<{
    missing: PermissionResult;
    ensure: EnsurePermission;
  }>();
  const { missing, ensure } = refusal ?? {};
  const rider = { user_id: user.metadata.id, rental_id: rentalId };
  const facts = { ...rider, permission_status: missing?.status };

  useEffect(() => {
    if (!ensure) return;
    return onReturnToApp(async () => {
      if ((await ensure()).success) setRefusal(undefined);
    });
  }, [ensure]);

  async function askFor(permission: EnsurePermission) {
    const { success, result } = await permission();
    if (success) return true;
    setRefusal({ missing: result, ensure: permission });
    void Analytics.track('End Rental Blocked - Location Permission', {
      ...rider,
      permission_status: result.status,
    });
    return false;
  }

  function handleLocationPermissionSettings() {
    void Analytics.track('End Rental Settings Opened', facts);
    void openLocationSettings();
  }

  function handleLocationPermissionDismiss() {
    setRefusal(undefined);
    if (missing?.status === 'limited') {
      void Analytics.track('End Rental Permission - Continue with Limited', rider);
    } else {
      void Analytics.track('End Rental Permission - Dismissed', facts);
    }
  }

  return {
    ensurePermission: () => askFor(ensureRentalPermissions),
    /** For the location check, which needs the exact position. */
    askForExactPosition: () => askFor(ensureExactPosition),
    permissionModal: missing && (
      <LocationPermissionModal
        visible
        permissionStatus={missing}
        onOpenSettings={handleLocationPermissionSettings}
        onDismiss={handleLocationPermissionDismiss}
      />
    ),
  };
}
