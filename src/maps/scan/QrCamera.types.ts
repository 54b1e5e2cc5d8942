import type { CameraViewProps } from 'expo-camera';
import type { ComponentType } from 'react';

export type QrCameraComponent = ComponentType<CameraViewProps>;
