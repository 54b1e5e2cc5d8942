import { isNumber } from '@/maps/isNumber';
import type { MapPoint, Region } from '@/maps/map-view/MapView.types';
import type { Station, StationGroup, ZonePoint } from '@/services/records';

import { hasNonZeroCoordinates, toMapPoint } from './coordinates';

/** Half of them single stations, half groups. */
const MAX_VISIBLE_STATIONS = 50_000;
/** Stations up to this many screens from the map's centre are kept ready for when riders move the map. */
const MAX_SCREENS_FROM_CENTER = 25;

/** Stations of the same name and place share a marker. */
export function markerKey({ name, lat, long }: Station | StationGroup) {
  return `${name}-${lat}-${long}`;
}

/** Groups the stations that share a marker; `singles` are all others. */
export function groupStations(stations: readonly Station[]) {
  const stationsByMarker = new Map<string, [Station, ...Station[]]>();
  for (const station of stations) {
    const key = markerKey(station);
    const others = stationsByMarker.get(key);
    if (others) others.push(station);
    else stationsByMarker.set(key, [station]);
  }

  const singles: Station[] = [];
  const groups: StationGroup[] = [];
  for (const members of stationsByMarker.values()) {
    if (members.length > 1) groups.push(createGroup(members));
    else singles.push(members[0]);
  }
  return { singles, groups };
}

function createGroup(stations: [Station, ...Station[]]): StationGroup {
  const [first] = stations;
  const unitCounts = stations.map(({ numModules }) => numModules).filter(isNumber);
  return {
    id: markerKey(first),
    name: first.name,
    lat: first.lat,
    long: first.long,
    gid: first.gid,
    systemName: first.systemName,
    open_time: first.open_time,
    close_time: first.close_time,
    hardware_type_name: first.hardware_type_name,
    numModules: unitCounts.reduce((sum, count) => sum + count, 0),
    isStationGroup: true,
    stations,
  };
}

export type LocatedStation = (Station | StationGroup) & { lat: number; long: number };

export function stationsNearRegion(
  { singles, groups }: ReturnType<typeof groupStations>,
  region: Region,
) {
  const isNear = ({ lat, long }: LocatedStation) =>
    Math.abs(lat - region.latitude) <= MAX_SCREENS_FROM_CENTER * region.latitudeDelta &&
    Math.abs(long - region.longitude) <= MAX_SCREENS_FROM_CENTER * region.longitudeDelta;

  const findNear = (stations: (Station | StationGroup)[]) =>
    stations
      .filter(hasNonZeroCoordinates)
      .filter(isNear)
      .slice(0, MAX_VISIBLE_STATIONS / 2);

  return [...findNear(singles), ...findNear(groups)];
}

/** Reads the zones that come with the stations. Corners that cannot be read are skipped. */
export function zonesFromStations(stations: readonly Station[]) {
  return stations.flatMap(({ gid, id, zone_type, polygon_coordinates }) => {
    if (!Array.isArray(polygon_coordinates)) return [];
    const coordinates = polygon_coordinates.flatMap(corner => cornerPoint(corner) ?? []);
    return coordinates.length > 2 ? [{ id: gid ?? id, zoneType: zone_type, coordinates }] : [];
  });
}

function cornerPoint(corner: ZonePoint | null): MapPoint | undefined {
  if (Array.isArray(corner)) return toMapPoint(corner[0], corner[1]);
  return toMapPoint(
    corner?.lat ?? corner?.latitude,
    corner?.lng ?? corner?.long ?? corner?.longitude,
  );
}
