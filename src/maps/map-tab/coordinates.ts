import { isNumber } from '@/maps/isNumber';
import type { MapPoint } from '@/maps/map-view/MapView.types';
import type { Rental } from '@/services/records';

export function toMapPoint(latitude: unknown, longitude: unknown): MapPoint | undefined {
  return isNumber(latitude) && isNumber(longitude) ? { latitude, longitude } : undefined;
}

/** Coordinates that were never set are 0 or missing in the server's answers. */
export function hasNonZeroCoordinates<Place extends { lat?: number | null; long?: number | null }>(
  place: Place,
): place is Place & { lat: number; long: number } {
  return Boolean(place.lat && place.long);
}

export function locateRental({ hardware, start }: Rental): MapPoint | undefined {
  return (
    toMapPoint(hardware?.last_lat, hardware?.last_lng) ??
    toMapPoint(start?.latitude, start?.longitude) ??
    toMapPoint(start?.station?.latitude, start?.station?.longitude)
  );
}
