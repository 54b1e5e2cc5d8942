import { CameraView } from 'expo-camera';

import type { QrCameraComponent } from './QrCamera.types';

export const QrCamera: QrCameraComponent = CameraView;
