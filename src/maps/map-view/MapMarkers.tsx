import { use, useEffect, useState, type ReactElement } from 'react';

import { DrawnArea, nextDrawn } from './drawnArea';
import type { MapPoint } from './MapView.types';

/**
 * Any number of markers, each an element with `key`, `latitude` and `longitude`. Mounts only what
 * the rider sees or soon will, a few at a time.
 */
export function MapMarkers({ children }: { children: readonly ReactElement<MapPoint>[] }) {
  const area = use(DrawnArea);
  const [drawn, setDrawn] = useState<ReturnType<typeof nextDrawn>>(new Set());
  const next = nextDrawn(drawn, children, area);

  useEffect(() => {
    if (next === drawn) return;
    const frame = requestAnimationFrame(() => setDrawn(next));
    return () => cancelAnimationFrame(frame);
  }, [drawn, next]);

  return children.filter(({ key }) => drawn.has(key));
}
