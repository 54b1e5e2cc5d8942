import type { CameraView } from 'expo-camera';

/** Takes a still and answers its address, or nothing when the camera gave no picture. */
export type TakePhoto = (camera: CameraView) => Promise<string | undefined>;
