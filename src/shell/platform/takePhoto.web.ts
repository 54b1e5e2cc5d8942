import type { TakePhoto } from './takePhoto.types';

/** A browser's camera answers the whole picture as its address: too long to hand around. */
export const takePhoto: TakePhoto = async camera => {
  const { uri } = await camera.takePictureAsync();
  const picture = await fetch(uri);
  return URL.createObjectURL(await picture.blob());
};
