import { use, useEffect, useState, type ReactElement } from 'react';

import type { MapPoint } from './MapView.types';
import { MarkerAreaContext, nextMountedKeys } from './markerArea';

/** Takes any number of markers, but mounts only those on the screen or near it, a few per frame. */
export function MapMarkers({ children }: { children: readonly ReactElement<MapPoint>[] }) {
  const area = use(MarkerAreaContext);
  const [mounted, setMounted] = useState<ReturnType<typeof nextMountedKeys>>(new Set());
  const next = nextMountedKeys(mounted, children, area);

  useEffect(() => {
    if (next === mounted) return;
    const frame = requestAnimationFrame(() => setMounted(next));
    return () => cancelAnimationFrame(frame);
  }, [mounted, next]);

  return children.filter(({ key }) => mounted.has(key));
}
