import { useEffect } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { afterOtherPrompts, onReturnToApp } from '@/services/app-state';
import { useCameraPermissions } from '@/services/permissions/useCameraPermissions';

/** The camera permission, read again when the rider comes back from the system settings. */
export function useCameraAccess() {
  const [permission, requestPermission, readPermission] = useCameraPermissions();

  useEffect(() => onReturnToApp(() => void readPermission().catch(() => {})), [readPermission]);

  async function askPermission() {
    try {
      await afterOtherPrompts(requestPermission);
    } catch (error) {
      void Analytics.track('Camera Permission Request Error', failureDetails(error));
    }
  }

  return { permission, askPermission };
}
