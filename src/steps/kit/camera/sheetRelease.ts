type Release = {
  /** How high the sheet stands, and how high it does at each end of its way. */
  height: number;
  collapsed: number;
  expanded: number;
  /** Points per second, negative upwards. */
  velocityY: number;
  /** How far below the middle the sheet still opens, doubled. */
  snapThreshold: number;
};

const FLING = 500;

/** Whether the sheet opens when it is let go. A fling decides by its direction alone. */
export function opensOnRelease({ height, collapsed, expanded, velocityY, snapThreshold }: Release) {
  'worklet';
  if (Math.abs(velocityY) > FLING) return velocityY < 0;
  return height > (expanded + collapsed) / 2 - snapThreshold / 2;
}
