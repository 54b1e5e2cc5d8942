import type { MapPoint } from './map-view';

/** How far two places lie apart as the crow flies: an angle, to be multiplied by the earth's radius. */
export function arcBetween(from: MapPoint, to: MapPoint) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const north = Math.sin(radians(to.latitude - from.latitude) / 2);
  const east = Math.sin(radians(to.longitude - from.longitude) / 2);
  const cosines = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  const a = north ** 2 + cosines * east ** 2;
  return 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
