import { useEffect } from 'react';
import { Platform } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { afterOtherPrompts, onReturnToApp } from '@/services/app-state';
import { useCameraPermissions } from '@/services/permissions/useCameraPermissions';

import { openSystemSettings } from '../platform/systemSettings';

/** The camera permission, read again when the rider comes back from the system settings. */
export function useCameraAccess() {
  const [permission, requestPermission, readPermission] = useCameraPermissions();

  useEffect(() => onReturnToApp(() => void readPermission().catch(() => {})), [readPermission]);

  async function askPermission() {
    const isBlocked = permission?.canAskAgain === false;
    if (isBlocked && Platform.OS !== 'android') return openSystemSettings();
    try {
      const answer = await afterOtherPrompts(requestPermission);
      // After a tap beside its dialog, Android reports `canAskAgain: false` and yet asks again. So only a
      // second such answer leads to the settings.
      if (isBlocked && !answer.canAskAgain) await openSystemSettings();
    } catch (error) {
      void Analytics.track('Camera Permission Request Error', failureDetails(error));
    }
  }

  return { permission, askPermission };
}
