import type { Region } from '@/maps/map-view';

/** With more markers on the screen, an old phone stutters while the map moves. */
const MAX_MARKERS = 200;

type Place = { lat: number; long: number; numModules?: number | null };

/**
 * Limits the markers on the screen to `MAX_MARKERS`: each cell of a grid keeps only the place with the
 * most units. The cells are fixed to the ground, so that markers stay the same while the map moves.
 */
export function thinOutMarkers<Item extends Place>(
  places: Item[],
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
) {
  let visible = places.filter(
    ({ lat, long }) =>
      Math.abs(lat - latitude) <= latitudeDelta / 2 &&
      Math.abs(long - longitude) <= longitudeDelta / 2,
  );
  if (visible.length <= MAX_MARKERS) return places;

  // Start with cells much smaller than a marker, and double them until few enough markers are left.
  let height = 2 ** Math.round(Math.log2(latitudeDelta / 256));
  let width = height;
  while (visible.length > MAX_MARKERS) {
    if (width > height) height *= 2;
    else width *= 2;
    visible = keepLargestPerCell(visible, height, width);
  }
  return keepLargestPerCell(places, height, width);
}

function keepLargestPerCell<Item extends Place>(places: Item[], height: number, width: number) {
  const cells = new Map<string, Item>();
  for (const place of places) {
    const key = `${Math.floor(place.lat / height)} ${Math.floor(place.long / width)}`;
    const mostUnits = cells.get(key)?.numModules ?? -1;
    if ((place.numModules ?? 0) > mostUnits) cells.set(key, place);
  }
  return [...cells.values()];
}
