export type Screen = { width: number; height: number; pixelRatio: number };

/** The phone that the sizes were drawn for, in points. */
const REFERENCE = { width: 375, height: 812 };
const SMALLEST_FACTOR = 0.85;
const LARGEST_FACTOR = 1.2;

/** A size drawn for the reference phone, in whole points of this screen. */
export function scaleFontSize(points: number, { width, height, pixelRatio }: Screen) {
  const factor = Math.min(width / REFERENCE.width, height / REFERENCE.height);
  const scaled = points * Math.min(Math.max(factor, SMALLEST_FACTOR), LARGEST_FACTOR);
  const onPixels = Math.round(scaled * pixelRatio) / pixelRatio;
  return Math.round(onPixels);
}
