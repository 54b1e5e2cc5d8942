import { useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';

/** The camera permission, read again when the rider comes back from the system settings. */
export function useCameraAccess() {
  const [permission, requestPermission, readPermission] = useCameraPermissions();

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') readPermission().catch(() => {});
    });
    return () => subscription.remove();
  }, [readPermission]);

  async function askPermission() {
    try {
      await requestPermission();
    } catch (error) {
      void Analytics.track('Camera Permission Request Error', failureDetails(error));
    }
  }

  return { permission, askPermission };
}
