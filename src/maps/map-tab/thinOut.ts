import type { Region } from '@/maps/map-view';

/** An old phone moves so many markers without a hitch. */
const MOST_MARKERS = 200;

type Placed = { lat: number; long: number; numModules?: number | null };

/**
 * Of a crowd, the place with most to rent in each cell of a grid: the finest one that leaves few
 * enough. The grid lies on the ground, so that a moved map keeps its markers.
 */
export function thinOut<Place extends Placed>(
  places: Place[],
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
) {
  let shown = places.filter(
    ({ lat, long }) =>
      Math.abs(lat - latitude) <= latitudeDelta / 2 &&
      Math.abs(long - longitude) <= longitudeDelta / 2,
  );
  if (shown.length <= MOST_MARKERS) return places;

  // At first so small that one marker covers many cells; then two cells become one, again and again.
  let height = 2 ** Math.round(Math.log2(latitudeDelta / 256));
  let width = height;
  while (shown.length > MOST_MARKERS) {
    [height, width] = [width, 2 * height];
    shown = mostInEachCell(shown, height, width);
  }
  return mostInEachCell(places, height, width);
}

function mostInEachCell<Place extends Placed>(places: Place[], height: number, width: number) {
  const cells = new Map<string, Place>();
  for (const place of places) {
    const key = `${Math.floor(place.lat / height)} ${Math.floor(place.long / width)}`;
    const most = cells.get(key)?.numModules ?? -1;
    if ((place.numModules ?? 0) > most) cells.set(key, place);
  }
  return [...cells.values()];
}
