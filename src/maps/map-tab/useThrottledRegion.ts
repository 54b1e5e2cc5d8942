import { useEffect, useState } from 'react';

import type { Region } from '@/maps/map-view';

const PAUSE_MS = 1_000;

/**
 * Returns `region`, but changes at most once a second. After quick changes it ends on the latest.
 * While `region` is undefined, the last one stays.
 */
export function useThrottledRegion(region: Region | undefined) {
  const [throttled, setThrottled] = useState<{ region?: Region; changedAt: number }>({
    changedAt: 0,
  });

  useEffect(() => {
    if (!region || region === throttled.region) return;
    const wait = Math.max(0, throttled.changedAt + PAUSE_MS - Date.now());
    const timer = setTimeout(() => setThrottled({ region, changedAt: Date.now() }), wait);
    return () => clearTimeout(timer);
  }, [region, throttled]);

  return throttled.region;
}
