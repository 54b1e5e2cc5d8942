import type { CameraViewProps } from 'expo-camera';
import type { ComponentType } from 'react';

/** A camera that reads QR codes. */
export type QrCameraComponent = ComponentType<CameraViewProps>;
