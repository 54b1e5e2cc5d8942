import { createPermissionHook } from 'expo';
import { Camera, PermissionStatus } from 'expo-camera';

import '@/services/phone/simulatedCamera';
import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { PermissionAnswer } from './phonePermissions.types';
import type { UseCameraPermissions } from './useCameraPermissions.types';

export const useCameraPermissions: UseCameraPermissions = createPermissionHook({
  async getMethod() {
    const answer = simulatedPhone.state.permissions.camera;
    // Nobody is asked twice: a browser remembers what it was once allowed.
    const isAllowed = answer === 'denied' && (await Camera.getCameraPermissionsAsync()).granted;
    return responseFor(isAllowed ? 'granted' : answer);
  },

  async requestMethod() {
    const answer = simulatedPhone.askPermission('camera');
    // Lets the browser ask now, and not while the camera starts.
    if (answer === 'granted') await Camera.requestCameraPermissionsAsync();
    return responseFor(answer);
  },
});

function responseFor(answer: PermissionAnswer) {
  const granted = answer === 'granted';
  return {
    granted,
    status: granted ? PermissionStatus.GRANTED : PermissionStatus.DENIED,
    canAskAgain: answer === 'denied',
    expires: 'never' as const,
  };
}
