import type { TakePhoto } from './takePhoto.types';

export const takePhoto: TakePhoto = async camera => (await camera.takePictureAsync()).uri;
