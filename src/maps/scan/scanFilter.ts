const PAUSE_MS = 2_000;

/**
 * A camera reports a code several times a second for as long as it is in view: that is one scan.
 * The next one is another code, or the same one after the camera has looked away from it. Without
 * this, a refused code would be sent again and again, and the rider could not even type another.
 */
export function scanFilter() {
  let last = { code: '', takenAt: -Infinity, seenAt: -Infinity };

  return function isNewScan(code: string, now: number, isBusy: boolean) {
    if (code === last.code && now - last.seenAt < PAUSE_MS) {
      last.seenAt = now;
      return false;
    }
    if (isBusy || now - last.takenAt < PAUSE_MS) return false;
    last = { code, takenAt: now, seenAt: now };
    return true;
  };
}
