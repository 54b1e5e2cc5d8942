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

type AskPermission = () => Promise<{ success: boolean; result: PermissionResult }>;

/** Asks for permission to use the location. If it is refused, a modal leads to the phone's settings. */
export function useLocationPermission(rentalId: string) {
  const { user } = useAuth();
  /** Kept while the modal is open. */
  const [refusal, setRefusal] = useState<{ result: PermissionResult; askAgain: AskPermission }>();
  const { result: permission, askAgain } = refusal ?? {};
  const rider = { user_id: user.metadata.id, rental_id: rentalId };
  const refusalProperties = { ...rider, permission_status: permission?.status };

  // The rider may come back from the phone's settings, where the permission can be given.
  useEffect(() => {
    if (!askAgain) return;
    return onReturnToApp(async () => {
      if ((await askAgain()).success) setRefusal(undefined);
    });
  }, [askAgain]);

  async function askFor(askPermission: AskPermission) {
    const { success, result } = await askPermission();
    if (success) return true;
    setRefusal({ result, askAgain: askPermission });
    void Analytics.track('End Rental Blocked - Location Permission', {
      ...rider,
      permission_status: result.status,
    });
    return false;
  }

  function handleLocationPermissionSettings() {
    void Analytics.track('End Rental Settings Opened', refusalProperties);
    void openLocationSettings();
  }

  function handleLocationPermissionDismiss() {
    setRefusal(undefined);
    if (permission?.status === 'limited') {
      void Analytics.track('End Rental Permission - Continue with Limited', rider);
    } else {
      void Analytics.track('End Rental Permission - Dismissed', refusalProperties);
    }
  }

  return {
    askForPermission: () => askFor(ensureRentalPermissions),
    /** For the location check, which needs the exact position. */
    askForExactPosition: () => askFor(ensureExactPosition),
    permissionModal: permission && (
      <LocationPermissionModal
        visible
        permissionStatus={permission}
        onOpenSettings={handleLocationPermissionSettings}
        onDismiss={handleLocationPermissionDismiss}
      />
    ),
  };
}
