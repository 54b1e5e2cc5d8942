import { Dimensions, PixelRatio, type TextStyle } from 'react-native';

import { scaleFontSize } from './scaleFontSize';

/** By default, texts follow the phone's font size setting, up to this much. */
export const ACCESSIBILITY_CONFIG = { allowFontScaling: true, maxFontSizeMultiplier: 1.5 };

const BASE_FONT_SIZES = {
  h1: 32,
  h2: 28,
  h3: 24,
  h4: 20,
  h5: 18,
  h6: 16,
  large: 18,
  medium: 16,
  regular: 14,
  small: 12,
  tiny: 10,
  micro: 9,
  button: 16,
  label: 14,
  caption: 12,
};

export type FontSizeName = keyof typeof BASE_FONT_SIZES;

/** Read only once, so that texts keep their size when the phone is turned. */
const screen = { ...Dimensions.get('window'), pixelRatio: PixelRatio.get() };

/** The font size for this phone's screen, from a named size or one in points. */
export function getResponsiveFontSize(
  size: FontSizeName | number,
  { skipDeviceScaling = false } = {},
) {
  const points = typeof size === 'number' ? size : BASE_FONT_SIZES[size];
  return skipDeviceScaling ? points : scaleFontSize(points, screen);
}

/** The line height belongs to the named size, even if `extra` sets another `fontSize`. */
export function createAccessibleTextStyle(name: FontSizeName, extra?: TextStyle) {
  const fontSize = getResponsiveFontSize(name);
  return { fontSize, ...ACCESSIBILITY_CONFIG, lineHeight: fontSize * 1.5, ...extra };
}
