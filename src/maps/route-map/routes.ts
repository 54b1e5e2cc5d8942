import { translateComponent } from '@/localisation';
import type { LatLng, RentalRoute } from '@/services/records';

import { arcBetween } from '../arcBetween';
import type { Region } from '../map-view';

const EARTH_RADIUS_KM = 6_371;
const SMALLEST_SPAN = 0.01;
const ROOM = 1.1;

const colors = [
  '#2196F3',
  '#FF5722',
  '#4CAF50',
  '#9C27B0',
  '#FFC107',
  '#795548',
  '#607D8B',
  '#E91E63',
] as const;

export type DrawnRoute = {
  id: string;
  displayName: string;
  color: (typeof colors)[number];
  coordinates: LatLng[];
};

/** Routes without points are left out, but keep their number and their colour. */
export function drawnRoutes(
  routeData: readonly RentalRoute[] | RentalRoute | null | undefined,
): DrawnRoute[] {
  return [routeData ?? []].flat().flatMap(({ id, display_name, route }, index) => {
    // Not `??`: a server may send an empty text where a track has no points.
    const coordinates = (route || []).filter(hasPlace);
    if (!coordinates.length) return [];
    return {
      id: id ?? String(index),
      displayName:
        display_name ||
        translateComponent('topHardwareMap.defaultRouteName', { number: index + 1 }),
      color: colors[index % colors.length] ?? colors[0],
      coordinates,
    };
  });
}

const hasPlace = ({ latitude, longitude }: LatLng) =>
  Number.isFinite(latitude) && Number.isFinite(longitude);

/** What a map must show for all points to be seen. */
export function calculateMapRegion(points: readonly LatLng[]): Region | undefined {
  if (!points.length) return undefined;
  const middleAndSpan = (values: number[]) => {
    // Spread over arguments, the points of a long ride would be too many.
    const least = values.reduce((a, b) => Math.min(a, b));
    const most = values.reduce((a, b) => Math.max(a, b));
    return [(least + most) / 2, Math.max(ROOM * (most - least), SMALLEST_SPAN)] as const;
  };
  const [latitude, latitudeDelta] = middleAndSpan(points.map(point => point.latitude));
  const [longitude, longitudeDelta] = middleAndSpan(points.map(point => point.longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

/** In kilometres. */
export function calculateDistance(points: readonly LatLng[]) {
  return points.reduce((sum, point, index) => {
    const previous = points[index - 1];
    return previous ? sum + EARTH_RADIUS_KM * arcBetween(previous, point) : sum;
  }, 0);
}
