import type { LatLng, LocationCheckResult } from '@/services/records';

import type { RentalEntry } from '../world';
import { isInside, metresBetween } from '../world/places';
import type { Fleet } from '../world/region';
import { find } from './find';

/**
 * A unit from a station goes back to a station or into a parking zone, one that stood free on the
 * map to any place in the service area where parking is not forbidden.
 */
export function checkReturn(
  { unitGid }: RentalEntry,
  position: LatLng,
  { units, systems, stations }: Fleet,
): LocationCheckResult {
  const unit = find(units, 'hardware', ({ gid }) => gid === unitGid);
  const system = find(systems, 'system', ({ gid }) => gid === unit.systemGid);
  const station = stations.find(
    ({ system_gid, lat, long, radius }) =>
      system_gid === system.gid &&
      lat != null &&
      long != null &&
      metresBetween(position, { latitude: lat, longitude: long }) <= radius,
  );
  const zones = system.zones
    .filter(({ coordinates }) => isInside(position, coordinates ?? []))
    .map(({ zoneType }) => zoneType?.toLowerCase());
  const isIn = (...types: string[]) => zones.some(zone => types.includes(zone ?? ''));

  const isForbidden = isIn('nogo', 'restricted');
  const isParking = isIn('parking', 'preferred') || (!unit.stationGid && isIn('system'));
  const isValid = station || (isParking && !isForbidden);
  return {
    error_message: isValid ? '' : 'This is not a return location.',
    lat: position.latitude,
    lng: position.longitude,
    gps_source: 'phone',
    station: station?.name,
    in_service_zone: isIn('system'),
  };
}
