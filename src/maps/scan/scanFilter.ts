const PAUSE_MS = 2_000;

/**
 * The camera reports a code several times a second while it is in view. Only the first report counts
 * as a scan, otherwise a refused code would be checked again and again.
 */
export function createScanFilter() {
  /** When each scanned code was last reported. Two codes may be in view at once. */
  const lastReports = new Map<string, number>();
  let lastScan = -Infinity;

  return function acceptScan(code: string, now: number, isBusy: boolean) {
    const isStillInView = now - (lastReports.get(code) ?? -Infinity) < PAUSE_MS;
    if (isStillInView) {
      lastReports.set(code, now);
      return false;
    }
    if (isBusy || now - lastScan < PAUSE_MS) return false;
    lastReports.set(code, now);
    lastScan = now;
    return true;
  };
}
