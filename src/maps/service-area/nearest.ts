import type { MapPoint } from '@/maps/map-view';

import { arcBetween } from '../arcBetween';

const EARTH_RADIUS_MILES = 3_958.8;

export const milesBetween = (from: MapPoint, to: MapPoint) =>
  EARTH_RADIUS_MILES * arcBetween(from, to);

export const getDistanceMiles = (
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
) =>
  milesBetween(
    { latitude: latitude1, longitude: longitude1 },
    { latitude: latitude2, longitude: longitude2 },
  );

/** Good enough to frame the map around, and quick. */
export const squaredDegrees = (from: MapPoint, to: MapPoint) =>
  (to.latitude - from.latitude) ** 2 + (to.longitude - from.longitude) ** 2;

/** The nearest place and how far it is; of equally near ones the first. */
export function nearestTo<Place extends MapPoint>(
  rider: MapPoint,
  places: readonly Place[],
  measure: (from: MapPoint, to: MapPoint) => number,
) {
  let nearest: { place: Place; distance: number } | undefined;
  for (const place of places) {
    const distance = measure(rider, place);
    if (!nearest || distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
