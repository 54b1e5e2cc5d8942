import { createContext } from 'react';

import type { MapPoint, Region } from './MapView.types';

/** The area is larger than the visible region, so that short moves need no new markers. */
const AREA_SCALE = 1.5;
/** At this many times the visible region's size, too many of the area's markers are off the screen. */
const MAX_AREA_SCALE = 2.5;

/** The area in which markers are mounted. Null: everywhere. */
export const MarkerAreaContext = createContext<Region | null>(null);

/** Keeps the area while it fits, because each new area mounts and unmounts markers. */
export function updateMarkerArea(area: Region | null, visible: Region): Region {
  const isTooLarge = area && area.latitudeDelta > MAX_AREA_SCALE * visible.latitudeDelta;
  if (area && !isTooLarge && covers(area, visible)) return area;
  return {
    ...visible,
    latitudeDelta: AREA_SCALE * visible.latitudeDelta,
    longitudeDelta: AREA_SCALE * visible.longitudeDelta,
  };
}

/** More would make a slow phone drop a frame. */
const MAX_CHANGES_PER_FRAME = 10;

type Keys = ReadonlySet<string | null>;

/**
 * Returns the markers to mount in the next frame. It adds and removes only a few at a time, until exactly
 * those in the area are mounted.
 */
export function nextMountedKeys(
  mounted: Keys,
  markers: readonly { key: string | null; props: MapPoint }[],
  area: Region | null,
): Keys {
  const next = new Set(markers.map(({ key }) => key).filter(key => mounted.has(key)));
  const toChange = markers.filter(({ key, props }) => mounted.has(key) !== covers(area, props));
  if (!toChange.length && next.size === mounted.size) return mounted;

  for (const { key } of toChange.slice(0, MAX_CHANGES_PER_FRAME)) {
    if (mounted.has(key)) next.delete(key);
    else next.add(key);
  }
  return next;
}

/** Whether a region, or a point, lies inside the area. */
function covers(
  area: Region | null,
  { latitude, longitude, latitudeDelta = 0, longitudeDelta = 0 }: MapPoint & Partial<Region>,
) {
  return (
    !area ||
    (Math.abs(latitude - area.latitude) <= (area.latitudeDelta - latitudeDelta) / 2 &&
      Math.abs(longitude - area.longitude) <= (area.longitudeDelta - longitudeDelta) / 2)
  );
}
