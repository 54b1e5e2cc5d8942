import { useQuery } from '@tanstack/react-query';

import type { MapPoint } from '@/maps/map-view';
import { getPolygonBounds } from '@/maps/zones';
import { useProcedures } from '@/services/procedures';
import type { LocationGpsList, ReturnLocation, SystemZone } from '@/services/records';

export type DrawnZone = SystemZone & { coordinates: [MapPoint, ...MapPoint[]] };
export type DrawnStation = ReturnLocation & MapPoint;

/** The zones and stations of a system, as far as a map can draw them. */
export function useSystemPlaces(system_id: string) {
  const procedures = useProcedures();
  const { data, isLoading } = useQuery(
    procedures.locationGpsList.queryOptions({ system_id }, { select: placesToDraw }),
  );
  return { zones: data?.zones ?? [], stations: data?.stations ?? [], isLoading };
}

function placesToDraw(answer: LocationGpsList | null) {
  const { zones, locations } = answer ?? {};
  return {
    zones: (zones ?? []).filter((zone): zone is DrawnZone => Boolean(zone.coordinates?.length)),
    stations: (locations ?? []).filter(isPlaced),
  };
}

const isPlaced = (station: ReturnLocation): station is DrawnStation =>
  station.latitude != null && station.longitude != null;

/** Where a map opens that does not know the rider's position. */
export const regionOfPlaces = (zones: readonly DrawnZone[], stations: readonly DrawnStation[]) =>
  getPolygonBounds([...zones.flatMap(({ coordinates }) => coordinates), ...stations]);
