import type { FromServer, LegacyId } from './fromServer';

export type Station = FromServer<{
  gid: string;
  /** The legacy id. */
  id: LegacyId;
  name: string;
  lat: number;
  long: number;
  /** The position, if `lat` and `long` are missing. */
  latitude: number;
  longitude: number;
  systemName: string;
  system_gid: string;
  /** Seconds after midnight UTC. */
  open_time: number;
  close_time: number;
  /** The number of units at the station. */
  numModules: number;
  hardware_type_name: string;
  polygon_coordinates: ZonePoint[];
  /** A `ZoneType` in upper or lower case, or one that the app does not know. */
  zone_type: string;
}>;

export type ZonePoint =
  | [latitude: number, longitude: number]
  | FromServer<{ lat: number; latitude: number; lng: number; long: number; longitude: number }>;

/** Stations with the same name and position, which the map shows as one. */
export type StationGroup = Pick<
  Station,
  'name' | 'lat' | 'long' | 'gid' | 'systemName' | 'open_time' | 'close_time' | 'hardware_type_name'
> & {
  /** Name, latitude and longitude, joined by "-". */
  id: string;
  /** The sum over `stations`. */
  numModules: number;
  isStationGroup: true;
  stations: Station[];
};

/** `url` is missing when the station has no picture. */
export type StationImage = FromServer<{ url: string }>;

/** Whether a rider may return a rental where they stand. */
export type LocationCheckResult = FromServer<{
  /** Why the rider may not return the rental here. Empty if they may. */
  error_message: string;
  error_description: string;
  /** The position that was checked. */
  lat: number;
  lng: number;
  gps_source: unknown;
  station: unknown;
  in_service_zone: unknown;
}>;
