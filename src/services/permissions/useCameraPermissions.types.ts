import type { useCameraPermissions } from 'expo-camera';

/** Whether the app may use the camera, how to ask for it, and how to look again. */
export type UseCameraPermissions = typeof useCameraPermissions;
