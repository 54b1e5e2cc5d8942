import { pause } from '@/services/pause';

import type { TakePhoto } from './takePhoto.types';

const FRAME_MS = 50;

/** A browser's camera answers the whole picture as its address: too long to hand around. */
export const takePhoto: TakePhoto = async camera => {
  const { uri } = await firstPicture(camera);
  const picture = await fetch(uri);
  return URL.createObjectURL(await picture.blob());
};

/** A browser says that its camera is ready a moment before the first picture has come. */
async function firstPicture(camera: Parameters<TakePhoto>[0], triesLeft = 40) {
  try {
    return await camera.takePictureAsync();
  } catch (error) {
    const isEarly = error instanceof Error && 'code' in error;
    if (!triesLeft || !isEarly || error.code !== 'ERR_CAMERA_NOT_READY') throw error;
  }
  await pause(FRAME_MS);
  return firstPicture(camera, triesLeft - 1);
}
