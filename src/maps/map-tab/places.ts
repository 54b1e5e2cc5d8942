import { isNumber } from '@/maps/isNumber';
import type { MapPoint, Region } from '@/maps/map-view/MapView.types';
import type { Rental } from '@/services/records';

/** About ten kilometres from top to bottom. */
export const INITIAL_DELTAS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** A point, if both values are there and are numbers. */
export function pointOf(latitude: unknown, longitude: unknown): MapPoint | undefined {
  return isNumber(latitude) && isNumber(longitude) ? { latitude, longitude } : undefined;
}

/** Places that nobody has set are sent as 0, or not at all. */
export function hasPlace<Place extends { lat?: number | null; long?: number | null }>(
  place: Place,
): place is Place & { lat: number; long: number } {
  return Boolean(place.lat && place.long);
}

export function closeUp({ latitude, longitude }: MapPoint, delta: number): Region {
  return { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
}

/** Where a running rental is, as far as anybody knows. */
export function focusPoint({ hardware, start }: Rental): MapPoint | undefined {
  return (
    pointOf(hardware?.last_lat, hardware?.last_lng) ??
    pointOf(start?.latitude, start?.longitude) ??
    pointOf(start?.station?.latitude, start?.station?.longitude)
  );
}
