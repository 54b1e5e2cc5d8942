import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { Analytics, failureText } from '@/services/analytics';

/** In pixels, for upright and for wide photos. */
const LARGEST = { width: 1920, height: 1080 };

/** A smaller PNG copy of the photo, or the photo itself when it cannot be made. */
export async function compressImage(uri: string, rentalId: string) {
  const originalSize = await fileSize(uri);
  try {
    const compressed = await shrink(uri);
    const size = await fileSize(compressed);
    void Analytics.trackPhotoCompression(rentalId, originalSize, size, 'Success');
    return compressed;
  } catch (error) {
    const result = `Error: ${failureText(error)}` as const;
    void Analytics.trackPhotoCompression(rentalId, originalSize, 0, result);
    return uri;
  }
}

async function shrink(uri: string) {
  const context = ImageManipulator.manipulate(uri);
  const { width, height } = await context.renderAsync();
  const scale = Math.min(1, LARGEST.width / width, LARGEST.height / height);
  context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });

  const image = await context.renderAsync();
  const saved = await image.saveAsync({ compress: 0.8, format: SaveFormat.PNG });
  return saved.uri;
}

async function fileSize(uri: string) {
  const file = await fetch(uri);
  if (!file.ok) throw new Error('The photo cannot be read');
  return (await file.arrayBuffer()).byteLength;
}
