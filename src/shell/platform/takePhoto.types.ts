import type { CameraView } from 'expo-camera';

/** Takes a photo and returns its local address. Throws if there is no photo. */
export type TakePhoto = (camera: CameraView) => Promise<string>;
