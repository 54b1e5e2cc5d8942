import type { Region } from '@/maps/map-view';

/** An old phone moves so many markers without a hitch, and more would only hide each other. */
const MOST_MARKERS = 200;

/**
 * Of a crowd, the place with most to rent in each cell of a grid. The grid lies on the ground, so that
 * a moved map keeps its markers.
 */
export function thinOut<Place extends { lat: number; long: number; numModules?: number | null }>(
  places: Place[],
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
) {
  const shown = places.filter(
    ({ lat, long }) =>
      Math.abs(lat - latitude) <= latitudeDelta / 2 &&
      Math.abs(long - longitude) <= longitudeDelta / 2,
  );
  if (shown.length <= MOST_MARKERS) return places;

  // About fourteen cells from top to bottom, of a size that a little zooming leaves as it is.
  const cell = Math.SQRT2 ** Math.round(2 * Math.log2(latitudeDelta / 14));
  const cells = new Map<string, Place>();
  for (const place of places) {
    const key = `${Math.floor(place.lat / cell)} ${Math.floor(place.long / cell)}`;
    const most = cells.get(key)?.numModules ?? -1;
    if ((place.numModules ?? 0) > most) cells.set(key, place);
  }
  return [...cells.values()];
}
