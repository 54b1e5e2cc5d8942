type Release = {
  height: number;
  collapsedHeight: number;
  expandedHeight: number;
  /** Points per second, negative upwards. */
  velocityY: number;
};

const FLING_VELOCITY = 500;

/** Whether the sheet opens when the finger lifts. After a fling, only the direction counts. */
export function opensOnRelease({ height, collapsedHeight, expandedHeight, velocityY }: Release) {
  'worklet';
  if (Math.abs(velocityY) > FLING_VELOCITY) return velocityY < 0;
  const openPart = (height - collapsedHeight) / (expandedHeight - collapsedHeight);
  return openPart > 0.3;
}
