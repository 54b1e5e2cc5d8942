import type { Region } from '@/maps/map-view';

/** An old phone moves so many markers without a hitch. */
const MOST_MARKERS = 200;

/** Markers that lie closer than this part of the map's height are one to the eye. */
const CLOSE = 1 / 256;

type Placed = { lat: number; long: number; numModules?: number | null };

/**
 * Of a crowd, the place with most to rent in each cell of a grid: as fine a grid as leaves few enough.
 * Grids lie on the ground, and each doubles the cells of the one before. So a map that moves a little
 * keeps most of its markers.
 */
export function thinOut<Place extends Placed>(
  places: Place[],
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
) {
  const shown = places.filter(
    ({ lat, long }) =>
      Math.abs(lat - latitude) <= latitudeDelta / 2 &&
      Math.abs(long - longitude) <= longitudeDelta / 2,
  );
  if (shown.length <= MOST_MARKERS) return places;

  let height = 2 ** Math.round(Math.log2(latitudeDelta * CLOSE));
  let width = height;
  while (mostInEachCell(shown, height, width).length > MOST_MARKERS) {
    if (width > height) height *= 2;
    else width *= 2;
  }
  return mostInEachCell(places, height, width);
}

function mostInEachCell<Place extends Placed>(places: Place[], height: number, width: number) {
  const cells = new Map<number, Place>();
  for (const place of places) {
    // Quicker than a text: there may be tens of thousands.
    const cell = Math.floor(place.lat / height) * 2 ** 26 + Math.floor(place.long / width);
    const most = cells.get(cell)?.numModules ?? -1;
    if ((place.numModules ?? 0) > most) cells.set(cell, place);
  }
  return [...cells.values()];
}
