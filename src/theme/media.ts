import { useWindowDimensions } from 'react-native';

import { config } from './config';

type MediaName = keyof typeof config.media;
type Query = { minWidth?: number; maxWidth?: number };

/** Which of the theme's width queries hold for a window of this width. */
export function matchMedia(width: number) {
  return Object.fromEntries(
    Object.entries<Query>(config.media).map(([name, { minWidth = 0, maxWidth = Infinity }]) => [
      name,
      width >= minWidth && width <= maxWidth,
    ]),
  ) as Record<MediaName, boolean>;
}

export function useMedia() {
  return matchMedia(useWindowDimensions().width);
}
