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
      // Android seems to ask no more after a tap beside its question, but it does.
      if (isBlocked && !answer.canAskAgain) await openSystemSettings();
    } catch (error) {
      void Analytics.track('Camera Permission Request Error', failureDetails(error));
    }
  }

  return { permission, askPermission };
}
