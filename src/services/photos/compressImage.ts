import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { Analytics, failureText } from '@/services/analytics';

/** In pixels. Upright photos, too, get a height of at most 1080. */
const MAX_SIZE = { width: 1920, height: 1080 };

/** Returns the URI of a smaller PNG copy, or the photo's own `uri` if that fails. */
export async function compressImage(uri: string, rentalId: string) {
  const originalSize = (await readPhoto(uri)).byteLength;
  try {
    const compressed = await shrink(uri);
    const png = await readPhoto(compressed);
    // On a full Android phone, expo-image-manipulator 57 cuts the file off and reports success.
    if (!isWholePng(png)) throw new Error('The smaller photo is not whole');
    void Analytics.trackPhotoCompression(rentalId, originalSize, png.byteLength, 'Success');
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
  const scale = Math.min(1, MAX_SIZE.width / width, MAX_SIZE.height / height);
  context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });

  const image = await context.renderAsync();
  const saved = await image.saveAsync({ compress: 0.8, format: SaveFormat.PNG });
  return saved.uri;
}

/** Each PNG file ends in this mark and a checksum of four bytes. */
const isWholePng = (png: ArrayBuffer) =>
  String.fromCharCode(...new Uint8Array(png.slice(-8, -4))) === 'IEND';

async function readPhoto(uri: string) {
  const file = await fetch(uri);
  if (!file.ok) throw new Error('The photo cannot be read');
  return file.arrayBuffer();
}
