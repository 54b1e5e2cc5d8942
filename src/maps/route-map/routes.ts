import { translateComponent } from '@/localisation';
import type { LatLng, RentalRoute } from '@/services/records';

import { greatCircleAngle } from '../greatCircleAngle';
import type { Region } from '../map-view';
import { getPolygonBounds } from '../zones/geometry';

const EARTH_RADIUS_KM = 6_371;
/** About a kilometre. */
const MIN_DELTA = 0.01;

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

/** Routes without points are left out. The others keep their numbers and colours: "Route 1", "Route 3". */
export function routesToDraw(
  routeData: readonly RentalRoute[] | RentalRoute | null | undefined,
): DrawnRoute[] {
  return [routeData ?? []].flat().flatMap(({ id, display_name, route }, index) => {
    // Not `??`: the server may send an empty string for a route without points.
    const coordinates = (route || []).filter(isFinitePoint);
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

const isFinitePoint = ({ latitude, longitude }: LatLng) =>
  Number.isFinite(latitude) && Number.isFinite(longitude);

/** The region that shows all points, with a margin. */
export function calculateMapRegion(points: readonly LatLng[]): Region | undefined {
  const bounds = getPolygonBounds(points);
  return (
    bounds && {
      ...bounds,
      latitudeDelta: Math.max(bounds.latitudeDelta, MIN_DELTA),
      longitudeDelta: Math.max(bounds.longitudeDelta, MIN_DELTA),
    }
  );
}

/** The length of a route, in kilometres. */
export function calculateDistance(points: readonly LatLng[]) {
  return points.reduce((sum, point, index) => {
    const previous = points[index - 1];
    return previous ? sum + EARTH_RADIUS_KM * greatCircleAngle(previous, point) : sum;
  }, 0);
}
