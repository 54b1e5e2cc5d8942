import { useEffect, useState } from 'react';

import { Analytics } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import { ensureRentalPermissions, type PermissionResult } from '@/services/permissions';
import { LocationPermissionModal, openLocationSettings } from '@/shell/permissions';

/** Asks for the rider's location, and shows how to allow it where the phone refuses. */
export function useRentalPermission(rentalId: string) {
  const { user } = useAuth();
  const [missing, setMissing] = useState<PermissionResult>();
  const isShown = missing !== undefined;
  const rider = { user_id: user.metadata.id, rental_id: rentalId };
  const facts = { ...rider, permission_status: missing?.status };

  useEffect(() => {
    if (!isShown) return;
    return onReturnToApp(async () => {
      const { success } = await ensureRentalPermissions();
      if (success) setMissing(undefined);
    });
  }, [isShown]);

  async function ensurePermission() {
    const { success, result } = await ensureRentalPermissions();
    if (success) return true;
    setMissing(result);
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
    setMissing(undefined);
    if (missing?.status === 'limited') {
      void Analytics.track('End Rental Permission - Continue with Limited', rider);
    } else {
      void Analytics.track('End Rental Permission - Dismissed', facts);
    }
  }

  return {
    ensurePermission,
    permissionModal: isShown && (
      <LocationPermissionModal
        visible
        permissionStatus={missing}
        onOpenSettings={handleLocationPermissionSettings}
        onDismiss={handleLocationPermissionDismiss}
      />
    ),
  };
}
