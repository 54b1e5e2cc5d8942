import type { MapPoint } from '@/maps/map-view';

const EARTH_RADIUS_MILES = 3_958.8;

/** As the crow flies. */
export function getDistanceMiles(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const north = Math.sin(radians(latitude2 - latitude1) / 2);
  const east = Math.sin(radians(longitude2 - longitude1) / 2);
  const a = north ** 2 + Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * east ** 2;
  return EARTH_RADIUS_MILES * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

export const milesBetween = (from: MapPoint, to: MapPoint) =>
  getDistanceMiles(from.latitude, from.longitude, to.latitude, to.longitude);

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
