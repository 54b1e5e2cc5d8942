import type { Region } from '@/maps/map-view';

/** An old phone moves so many markers without a hitch, and more would only hide each other. */
const MOST_MARKERS = 200;

type Place = { lat: number; long: number; numModules?: number | null };

/**
 * Of a crowd, the place with most to rent in each cell of a grid. The grid lies on the ground, so that
 * a moved map keeps its markers.
 */
export function thinOut<Drawn extends Place>(
  places: Drawn[],
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
) {
  const shown = places.filter(
    ({ lat, long }) =>
      Math.abs(lat - latitude) <= latitudeDelta / 2 &&
      Math.abs(long - longitude) <= longitudeDelta / 2,
  );
  if (shown.length <= MOST_MARKERS) return places;

  // Little higher than a marker, and of a size that a little zooming leaves as it is.
  const cell = Math.SQRT2 ** Math.round(2 * Math.log2(latitudeDelta / 17));
  const cells = new Map<string, Drawn>();
  for (const place of [...places].sort((a, b) => (a.numModules ?? 0) - (b.numModules ?? 0))) {
    cells.set(`${Math.floor(place.lat / cell)} ${Math.floor(place.long / cell)}`, place);
  }
  return [...cells.values()];
}
