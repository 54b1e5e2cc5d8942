import { PixelRatio } from 'react-native';

import { baseUserUrl } from '@/services/rest/restB';

/** Adds the screen's pixel ratio to a file's name: "logo.png" becomes "logo@3x.png". */
export function getResponsiveImageName(name: string, pixelRatio = PixelRatio.get()) {
  const [base, extension] = name.split('.');
  const factor = Math.min(Math.max(Math.ceil(pixelRatio), 1), 3);
  return `${base}@${factor}x${extension ? `.${extension}` : ''}`;
}

export const getImageByName = (name: string) =>
  `${baseUserUrl}/whitelabel/image/${encodeURIComponent(name)}`;

export const getMerchantStoreImage = (storeId: string) =>
  `${baseUserUrl}/whitelabel/merchantstore/image/${encodeURIComponent(storeId)}/image.png`;
