import type { useCameraPermissions } from 'expo-camera';

/** The camera permission, a function that requests it, and one that reads it again. */
export type UseCameraPermissions = typeof useCameraPermissions;
