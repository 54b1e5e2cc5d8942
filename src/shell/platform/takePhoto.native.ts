import type { TakePhoto } from './takePhoto.types';

export const takePhoto: TakePhoto = async camera => {
  const { uri } = await camera.takePictureAsync();
  // Without free storage, `takePictureAsync` succeeds on iPhones, but returns no photo.
  if (!uri) throw new Error('The photo could not be saved');
  return uri;
};
