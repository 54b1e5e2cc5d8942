import { createPermissionHook } from 'expo';
import { Camera, PermissionStatus } from 'expo-camera';

import '@/services/phone/simulatedCamera';
import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { PermissionAnswer } from './phonePermissions.types';
import type { UseCameraPermissions } from './useCameraPermissions.types';

export const useCameraPermissions: UseCameraPermissions = createPermissionHook({
  async getMethod() {
    const answer = simulatedPhone.state.permissions.camera;
    // The simulated phone starts with "denied", but the browser may have allowed the camera earlier.
    const isAllowedByBrowser =
      answer === 'denied' && (await Camera.getCameraPermissionsAsync()).granted;
    return toPermissionResponse(isAllowedByBrowser ? 'granted' : answer);
  },

  async requestMethod() {
    const answer = simulatedPhone.askPermission('camera');
    // Shows the browser's own prompt now: otherwise it would appear while the camera starts.
    if (answer === 'granted') await Camera.requestCameraPermissionsAsync();
    return toPermissionResponse(answer);
  },
});

function toPermissionResponse(answer: PermissionAnswer) {
  const granted = answer === 'granted';
  return {
    granted,
    status: granted ? PermissionStatus.GRANTED : PermissionStatus.DENIED,
    canAskAgain: answer === 'denied',
    expires: 'never' as const,
  };
}
