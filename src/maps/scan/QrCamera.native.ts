export { CameraView as QrCamera } from 'expo-camera';
