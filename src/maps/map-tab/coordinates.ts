import { isNumber } from '@/maps/isNumber';
import type { MapPoint, Region } from '@/maps/map-view/MapView.types';
import type { Rental } from '@/services/records';

/** About ten kilometres from top to bottom. */
export const INITIAL_DELTAS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** Undefined unless both values are numbers. */
export function toMapPoint(latitude: unknown, longitude: unknown): MapPoint | undefined {
  return isNumber(latitude) && isNumber(longitude) ? { latitude, longitude } : undefined;
}

/** The server sends coordinates that were never set as 0, or not at all. */
export function hasNonZeroCoordinates<Place extends { lat?: number | null; long?: number | null }>(
  place: Place,
): place is Place & { lat: number; long: number } {
  return Boolean(place.lat && place.long);
}

export function regionAround({ latitude, longitude }: MapPoint, delta: number): Region {
  return { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
}

/** The unit's last reported position, else where the rental started, else where its start station is. */
export function locateRental({ hardware, start }: Rental): MapPoint | undefined {
  return (
    toMapPoint(hardware?.last_lat, hardware?.last_lng) ??
    toMapPoint(start?.latitude, start?.longitude) ??
    toMapPoint(start?.station?.latitude, start?.station?.longitude)
  );
}
