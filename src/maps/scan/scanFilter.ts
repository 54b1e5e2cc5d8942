const PAUSE_MS = 2_000;

/**
 * A camera reports a code several times a second for as long as it is in view: that is one scan.
 * The next one is another code, or the same one after the camera has looked away from it. Without
 * this, a refused code would be sent again and again, and the rider could not even type another.
 */
export function scanFilter() {
  /** Two codes may be in view at once. */
  const seenAt = new Map<string, number>();
  let takenAt = -Infinity;

  return function isNewScan(code: string, now: number, isBusy: boolean) {
    if (now - (seenAt.get(code) ?? -Infinity) < PAUSE_MS) {
      seenAt.set(code, now);
      return false;
    }
    if (isBusy || now - takenAt < PAUSE_MS) return false;
    seenAt.set(code, now);
    takenAt = now;
    return true;
  };
}
