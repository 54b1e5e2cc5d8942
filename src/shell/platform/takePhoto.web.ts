import { pause } from '@/services/pause';

import type { TakePhoto } from './takePhoto.types';

const RETRY_MS = 50;

/** In browsers, the camera returns the whole picture as a long data URL. This makes it a blob URL. */
export const takePhoto: TakePhoto = async camera => {
  const { uri } = await firstPicture(camera);
  const picture = await fetch(uri);
  return URL.createObjectURL(await picture.blob());
};

/** In browsers, the camera reports that it is ready shortly before it can take a picture. */
async function firstPicture(camera: Parameters<TakePhoto>[0], triesLeft = 40) {
  try {
    return await camera.takePictureAsync();
  } catch (error) {
    const isEarly = error instanceof Error && 'code' in error;
    if (!triesLeft || !isEarly || error.code !== 'ERR_CAMERA_NOT_READY') throw error;
  }
  await pause(RETRY_MS);
  return firstPicture(camera, triesLeft - 1);
}
