import { isNumber } from '@/maps/isNumber';
import type { MapPoint } from '@/maps/map-view/MapView.types';
import type { Rental } from '@/services/records';

export function toMapPoint(latitude: unknown, longitude: unknown): MapPoint | undefined {
  return isNumber(latitude) && isNumber(longitude) ? { latitude, longitude } : undefined;
}

/**
 * Coordinates that were never set are 0 or missing in the server's answers. A text is refused too: it would
 * crash the app on Android phones, whose map takes only numbers.
 */
export function hasNonZeroCoordinates<Place extends { lat?: number | null; long?: number | null }>(
  place: Place,
): place is Place & { lat: number; long: number } {
  const { lat, long } = place;
  return isNumber(lat) && isNumber(long) && lat !== 0 && long !== 0;
}

export function locateRental({ hardware, start }: Rental): MapPoint | undefined {
  return (
    toMapPoint(hardware?.last_lat, hardware?.last_lng) ??
    toMapPoint(start?.latitude, start?.longitude) ??
    toMapPoint(start?.station?.latitude, start?.station?.longitude)
  );
}
