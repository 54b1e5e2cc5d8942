import type { CameraView } from 'expo-camera';

/** Takes a still and answers its address. Fails when there is none. */
export type TakePhoto = (camera: CameraView) => Promise<string>;
