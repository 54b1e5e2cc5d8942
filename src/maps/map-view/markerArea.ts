import { createContext } from 'react';

import type { MapPoint, Region } from './MapView.types';

/** The area is larger than the visible region, so that short moves need no new markers. */
const AREA_SCALE = 1.5;
/** Once riders have zoomed in this far, too many of the area's markers are off the screen. */
const MAX_AREA_SCALE = 2.5;

/** The area in which markers are mounted. Null: everywhere. */
export const MarkerAreaContext = createContext<Region | null>(null);

/** Returns the same area as long as it covers the visible region and is not much too large. */
export function updateMarkerArea(area: Region | null, visible: Region): Region {
  const isStillGood =
    area &&
    Math.abs(visible.latitude - area.latitude) <=
      (area.latitudeDelta - visible.latitudeDelta) / 2 &&
    Math.abs(visible.longitude - area.longitude) <=
      (area.longitudeDelta - visible.longitudeDelta) / 2 &&
    area.latitudeDelta <= MAX_AREA_SCALE * visible.latitudeDelta;
  if (isStillGood) return area;
  return {
    ...visible,
    latitudeDelta: AREA_SCALE * visible.latitudeDelta,
    longitudeDelta: AREA_SCALE * visible.longitudeDelta,
  };
}

/** More would make a slow phone drop a frame. */
const MAX_CHANGES_PER_FRAME = 10;

type Keys = ReadonlySet<string | null>;

/** Mounts markers inside the area and unmounts those outside, up to `MAX_CHANGES_PER_FRAME`. */
export function nextMountedKeys(
  mounted: Keys,
  markers: readonly { key: string | null; props: MapPoint }[],
  area: Region | null,
): Keys {
  let changes = 0;
  const next = markers.filter(({ key, props }) => {
    const isMounted = mounted.has(key);
    if (isMounted === isInside(area, props) || changes === MAX_CHANGES_PER_FRAME) return isMounted;
    changes++;
    return !isMounted;
  });
  const isSame = changes === 0 && next.length === mounted.size;
  return isSame ? mounted : new Set(next.map(({ key }) => key));
}

function isInside(area: Region | null, { latitude, longitude }: MapPoint) {
  return (
    !area ||
    (Math.abs(latitude - area.latitude) <= area.latitudeDelta / 2 &&
      Math.abs(longitude - area.longitude) <= area.longitudeDelta / 2)
  );
}
