import type { MapPoint } from '@/maps/map-view';

import { greatCircleAngle } from '../greatCircleAngle';

const EARTH_RADIUS_MILES = 3_958.8;

export const milesBetween = (from: MapPoint, to: MapPoint) =>
  EARTH_RADIUS_MILES * greatCircleAngle(from, to);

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

/** A quick measure to compare distances. Inexact, as a degree of longitude is shorter near the poles. */
export const squaredDegreesBetween = (from: MapPoint, to: MapPoint) =>
  (to.latitude - from.latitude) ** 2 + (to.longitude - from.longitude) ** 2;

/** The nearest place and how far it is; of equally near ones the first. */
export function findNearest<Place extends MapPoint>(
  from: MapPoint,
  places: readonly Place[],
  distanceBetween: (from: MapPoint, to: MapPoint) => number,
) {
  let nearest: { place: Place; distance: number } | undefined;
  for (const place of places) {
    const distance = distanceBetween(from, place);
    if (!nearest || distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
