import type { MapPoint } from './map-view';

/** In radians, by the haversine formula. Times the earth's radius, it is the distance. */
export function greatCircleAngle(from: MapPoint, to: MapPoint) {
  const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
  const sinLatitude = Math.sin(toRadians(to.latitude - from.latitude) / 2);
  const sinLongitude = Math.sin(toRadians(to.longitude - from.longitude) / 2);
  const cosines = Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude));
  const a = sinLatitude ** 2 + cosines * sinLongitude ** 2;
  return 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
