import { greatCircleAngle } from '@/maps/greatCircleAngle';
import { isNumber } from '@/maps/isNumber';
import type { MapPoint } from '@/maps/map-view';
import type { Station } from '@/services/records';

/** The largest difference in latitude, and in longitude, between the rider and a station nearby. */
const REACH_DEGREES = 1;

/** The gids of the systems with stations around the rider, the one with the nearest station first. */
export function computeNearbyFromCoords(riderPosition: MapPoint, stations: readonly Station[]) {
  const nearby = stations
    .flatMap(({ lat, long, system_gid }) => {
      if (!system_gid || !isNumber(lat) || !isNumber(long)) return [];
      const isInReach =
        Math.abs(lat - riderPosition.latitude) <= REACH_DEGREES &&
        Math.abs(long - riderPosition.longitude) <= REACH_DEGREES;
      const distance = greatCircleAngle({ latitude: lat, longitude: long }, riderPosition);
      return isInReach ? [{ system_gid: String(system_gid), distance }] : [];
    })
    .sort((a, b) => a.distance - b.distance);
  return [...new Set(nearby.map(({ system_gid }) => system_gid))];
}
