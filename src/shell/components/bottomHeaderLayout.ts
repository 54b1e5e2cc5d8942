import type { ColorValue } from 'react-native';

import { brand } from '@/theme/brand';

export const STRIP_HEIGHT = 50;

/** A number is a width as it is, "40%" a share of the window; any other text gives 45 %. */
export function buttonWidthIn(windowWidth: number, buttonWidth: string | number) {
  if (typeof buttonWidth === 'number') return buttonWidth;
  return buttonWidth.includes('%')
    ? (windowWidth * Number.parseInt(buttonWidth, 10)) / 100
    : windowWidth * 0.45;
}

/** The part of the width that the title keeps between the lines; larger text gets more. */
export function titleShare(fontScale: number) {
  return Math.min(0.75, 0.5 + (fontScale - 1) * 0.5);
}

export type LineColors = { upper: ColorValue; lower: ColorValue };

const usualColors: LineColors = { upper: brand.coral, lower: brand.teal };

/** The two lines on either side of the title, longer ones towards the middle. */
export function headerLines(
  windowWidth: number,
  fontScale: number,
  stripHeight = STRIP_HEIGHT,
  colors = usualColors,
) {
  const side = (windowWidth * (1 - titleShare(fontScale))) / 2;
  const inner = Math.max(20, side * 0.7) + Math.max(10, side * 0.3);
  const edge = Math.max(10, side * 0.3);
  const middle = 0.5 - Math.min(0.15, (fontScale - 1) * 0.2);
  const upper = { color: colors.upper, y: stripHeight * (middle - 0.1) };
  const lower = { color: colors.lower, y: stripHeight * (middle + 0.1) };

  return [
    { ...upper, from: edge, to: inner },
    { ...lower, from: 0, to: 0.75 * inner },
    { ...upper, from: windowWidth - inner, to: windowWidth - edge },
    { ...lower, from: 1.1 * (windowWidth - inner), to: windowWidth },
  ];
}
