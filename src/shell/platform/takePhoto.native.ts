import type { TakePhoto } from './takePhoto.types';

export const takePhoto: TakePhoto = async camera => {
  const { uri } = await camera.takePictureAsync();
  // An iPhone without room for the photo answers without one.
  if (!uri) throw new Error('The photo could not be saved');
  return uri;
};
