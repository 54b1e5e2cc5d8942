type Release = {
  /** The sheet's current height, and its heights when collapsed and expanded. */
  height: number;
  collapsed: number;
  expanded: number;
  /** Points per second, negative upwards. */
  velocityY: number;
  /** The sheet still opens when it is up to half of this below the middle. */
  snapThreshold: number;
};

const FLING_VELOCITY = 500;

/** Whether the sheet opens when the finger lifts. After a fling, only the direction counts. */
export function opensOnRelease({ height, collapsed, expanded, velocityY, snapThreshold }: Release) {
  'worklet';
  if (Math.abs(velocityY) > FLING_VELOCITY) return velocityY < 0;
  return height > (expanded + collapsed) / 2 - snapThreshold / 2;
}
