import { isNumber } from '@/maps/isNumber';
import type { MapPoint } from '@/maps/map-view';
import { calculateMapRegion } from '@/maps/route-map/routes';
import type { LocationGpsList, ReturnLocation, SystemZone } from '@/services/records';

export type DrawnZone = SystemZone & { coordinates: [MapPoint, ...MapPoint[]] };
export type DrawnStation = ReturnLocation & MapPoint;

/** Leaves out whatever lacks coordinates, even a single corner of a zone: a map cannot draw it. */
export function placesToDraw(answer: LocationGpsList | null) {
  const { zones, locations } = answer ?? {};
  // `||` instead of `??`: the server may send an empty text for an empty list.
  return {
    zones: (zones || []).flatMap((zone): DrawnZone[] => {
      const [first, ...others] = (zone.coordinates || []).filter(hasCoordinates);
      return first ? [{ ...zone, coordinates: [first, ...others] }] : [];
    }),
    stations: (locations || []).filter(hasCoordinates),
  };
}

function hasCoordinates<Place extends Partial<Record<keyof MapPoint, unknown>>>(
  place: Place | null,
): place is Place & MapPoint {
  return isNumber(place?.latitude) && isNumber(place?.longitude);
}

/** The region of all zones and stations, for a map that opens before the rider is located. */
export const regionOfPlaces = (zones: readonly DrawnZone[], stations: readonly DrawnStation[]) =>
  calculateMapRegion([...zones.flatMap(({ coordinates }) => coordinates), ...stations]);
