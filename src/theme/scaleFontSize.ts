export type Screen = { width: number; height: number; pixelRatio: number };

/** The screen that the app was designed for, in points. */
const REFERENCE_SCREEN = { width: 375, height: 812 };
const SMALLEST_FACTOR = 0.85;
const LARGEST_FACTOR = 1.2;

/** Scales a font size of the reference screen to the given screen, in whole points. */
export function scaleFontSize(points: number, { width, height, pixelRatio }: Screen) {
  const factor = Math.min(width / REFERENCE_SCREEN.width, height / REFERENCE_SCREEN.height);
  const scaled = points * Math.min(Math.max(factor, SMALLEST_FACTOR), LARGEST_FACTOR);
  const onPixels = Math.round(scaled * pixelRatio) / pixelRatio;
  return Math.round(onPixels);
}
