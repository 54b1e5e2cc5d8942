import { createContext } from 'react';

import type { MapPoint, Region } from './MapView.types';

/** A quarter of a screen to spare on every side, so that a short move finds its markers ready. */
const SPARE = 1.5;
/** Zooming in this far leaves too many markers drawn that nobody sees. */
const WASTE = 2.5;

export const DrawnArea = createContext<Region | null>(null);

/** The area whose markers are drawn: the last one as long as it serves what the rider sees now. */
export function areaToDraw(area: Region | null, seen: Region): Region {
  const serves =
    area &&
    Math.abs(seen.latitude - area.latitude) <= (area.latitudeDelta - seen.latitudeDelta) / 2 &&
    Math.abs(seen.longitude - area.longitude) <= (area.longitudeDelta - seen.longitudeDelta) / 2 &&
    area.latitudeDelta <= WASTE * seen.latitudeDelta;
  if (serves) return area;
  return {
    ...seen,
    latitudeDelta: SPARE * seen.latitudeDelta,
    longitudeDelta: SPARE * seen.longitudeDelta,
  };
}

/** How many markers come or go at once: more of them would hold up a frame on a slow phone. */
const STEP = 10;

type Keys = ReadonlySet<string | null>;

/** One step from the markers that are drawn towards those that belong into the area. */
export function nextDrawn(
  drawn: Keys,
  markers: readonly { key: string | null; props: MapPoint }[],
  area: Region | null,
): Keys {
  let changes = 0;
  const next = markers.filter(({ key, props }) => {
    const isDrawn = drawn.has(key);
    if (isDrawn === isIn(area, props) || changes === STEP) return isDrawn;
    changes++;
    return !isDrawn;
  });
  const isSame = changes === 0 && next.length === drawn.size;
  return isSame ? drawn : new Set(next.map(({ key }) => key));
}

function isIn(area: Region | null, { latitude, longitude }: MapPoint) {
  return (
    !area ||
    (Math.abs(latitude - area.latitude) <= area.latitudeDelta / 2 &&
      Math.abs(longitude - area.longitude) <= area.longitudeDelta / 2)
  );
}
