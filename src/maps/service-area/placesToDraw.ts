import { isNumber } from '@/maps/isNumber';
import type { MapPoint } from '@/maps/map-view';
import { getPolygonBounds } from '@/maps/zones/geometry';
import type { LocationGpsList, ReturnLocation, SystemZone } from '@/services/records';

export type DrawnZone = SystemZone & { coordinates: [MapPoint, ...MapPoint[]] };
export type DrawnStation = ReturnLocation & MapPoint;

export function placesToDraw(answer: LocationGpsList | null) {
  const { zones, locations } = answer ?? {};
  return {
    zones: (zones ?? []).flatMap((zone): DrawnZone[] => {
      const [first, ...others] = (zone.coordinates ?? []).filter(isPlaced);
      return first ? [{ ...zone, coordinates: [first, ...others] }] : [];
    }),
    stations: (locations ?? []).filter(isPlaced),
  };
}

/** One broken corner must not cost the rider the map. */
function isPlaced<Place extends Partial<Record<keyof MapPoint, unknown>>>(
  place: Place | null,
): place is Place & MapPoint {
  return isNumber(place?.latitude) && isNumber(place?.longitude);
}

/** Where a map opens that does not know the rider's position. */
export const regionOfPlaces = (zones: readonly DrawnZone[], stations: readonly DrawnStation[]) =>
  getPolygonBounds([...zones.flatMap(({ coordinates }) => coordinates), ...stations]);
