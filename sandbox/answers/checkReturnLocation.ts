import type { LatLng, LocationCheckResult } from '@/services/records';

import type { RentalEntry } from '../world';
import { isInside, metresBetween } from '../world/places';
import type { Fleet } from '../world/region';
import { findOrRefuse } from './find';

/**
 * A unit from a station must be returned to a station or into a parking zone. One without a station
 * may stand anywhere in the service area where parking is not forbidden.
 */
export function checkReturnLocation(
  { unitGid }: RentalEntry,
  position: LatLng,
  { units, systems, stations }: Fleet,
): LocationCheckResult {
  const unit = findOrRefuse(units, 'hardware', ({ gid }) => gid === unitGid);
  const system = findOrRefuse(systems, 'system', ({ gid }) => gid === unit.systemGid);
  const station = stations.find(
    ({ system_gid, lat, long, radius }) =>
      system_gid === system.gid &&
      lat != null &&
      long != null &&
      metresBetween(position, { latitude: lat, longitude: long }) <= radius,
  );
  const zoneTypesHere = system.zones
    .filter(({ coordinates }) => isInside(position, coordinates ?? []))
    .map(({ zoneType }) => zoneType?.toLowerCase());
  const isInZone = (...types: string[]) => zoneTypesHere.some(type => types.includes(type ?? ''));

  const isForbidden = isInZone('nogo', 'restricted');
  const isParking = isInZone('parking', 'preferred') || (!unit.stationGid && isInZone('system'));
  const isValid = station || (isParking && !isForbidden);
  return {
    error_message: isValid ? '' : 'This is not a return location.',
    lat: position.latitude,
    lng: position.longitude,
    gps_source: 'phone',
    station: station?.name,
    in_service_zone: isInZone('system'),
  };
}
