import { isNumber } from '@/maps/isNumber';
import type { MapPoint, Region } from '@/maps/map-view/MapView.types';
import type { Station, StationGroup, ZonePoint } from '@/services/records';

import { hasPlace, pointOf } from './places';

const MAX_VISIBLE_STATIONS = 50_000;
/** How far beyond the map's middle stations are kept ready, in spans of what it shows. */
const SPANS_AROUND = 25;

/** The same for stations whose markers would hide each other. */
export function placeKey({ name, lat, long }: Station | StationGroup) {
  return `${name}-${lat}-${long}`;
}

/** Stations of one name and place become one group. */
export function groupStations(stations: readonly Station[]) {
  const places = new Map<string, Station[]>();
  for (const station of stations) {
    const id = placeKey(station);
    places.set(id, [...(places.get(id) ?? []), station]);
  }

  const singles: Station[] = [];
  const groups: StationGroup[] = [];
  for (const [id, members] of places) {
    if (members.length > 1) groups.push(createGroup(id, members));
    else singles.push(...members);
  }
  return { singles, groups };
}

function createGroup(id: string, stations: Station[]): StationGroup {
  const [first = {}] = stations;
  return {
    id,
    name: first.name,
    lat: first.lat,
    long: first.long,
    gid: first.gid,
    systemName: first.systemName,
    open_time: first.open_time,
    close_time: first.close_time,
    hardware_type_name: first.hardware_type_name,
    numModules: stations
      .map(station => station.numModules)
      .filter(isNumber)
      .reduce((a, b) => a + b, 0),
    isStationGroup: true,
    stations,
  };
}

/** A station or a group with a place. */
export type DrawnStation = (Station | StationGroup) & { lat: number; long: number };

export function visibleStations(
  { singles, groups }: ReturnType<typeof groupStations>,
  region: Region,
) {
  const isNear = ({ lat, long }: DrawnStation) =>
    Math.abs(lat - region.latitude) <= SPANS_AROUND * region.latitudeDelta &&
    Math.abs(long - region.longitude) <= SPANS_AROUND * region.longitudeDelta;

  return [singles, groups].flatMap((stations: (Station | StationGroup)[]) =>
    stations
      .filter(hasPlace)
      .filter(isNear)
      .slice(0, MAX_VISIBLE_STATIONS / 2),
  );
}

export function zonesOf(stations: readonly Station[]) {
  return stations.flatMap(({ gid, id, zone_type, polygon_coordinates }) => {
    if (!Array.isArray(polygon_coordinates)) return [];
    const coordinates = polygon_coordinates.flatMap(corner => cornerPoint(corner) ?? []);
    return coordinates.length > 2 ? [{ id: gid ?? id, zoneType: zone_type, coordinates }] : [];
  });
}

function cornerPoint(corner: ZonePoint | null): MapPoint | undefined {
  if (Array.isArray(corner)) return pointOf(corner[0], corner[1]);
  return pointOf(corner?.lat ?? corner?.latitude, corner?.lng ?? corner?.long ?? corner?.longitude);
}
