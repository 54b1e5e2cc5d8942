import { useEffect, useState } from 'react';

import type { Region } from '@/maps/map-view';

const PAUSE_MS = 1_000;

/** The region to ask for: that of the first of some quick moves, and soon that of the last. */
export function useAskedRegion(wanted: Region | undefined) {
  const [asked, setAsked] = useState<{ region?: Region; at: number }>({ at: 0 });

  useEffect(() => {
    if (!wanted || wanted === asked.region) return;
    const wait = Math.max(0, asked.at + PAUSE_MS - Date.now());
    const timer = setTimeout(() => setAsked({ region: wanted, at: Date.now() }), wait);
    return () => clearTimeout(timer);
  }, [wanted, asked]);

  return asked.region;
}
