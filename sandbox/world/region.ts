import type { World } from '.';
import { gid } from './ids';
import { pointAt } from './places';
import type { Rider } from './riders';
import type { StationEntry } from './stations';
import { systemGids } from './systemGids';
import { createSystem } from './systems';
import type { Unit } from './units';

export type Fleet = Pick<World, 'systems' | 'stations' | 'units'>;

/** The systems, stations and units that a rider can see. */
export function fleetFor(rider: Rider, { systems, stations, units }: World): Fleet {
  if (!rider.seesRegion) return { systems, stations, units };
  region ??= createRegion();
  return {
    systems: [...systems, ...region.systems],
    stations: [...stations, ...region.stations],
    units: [...units, ...region.units],
  };
}

/** Many stations and units, to measure the map. Created on first use and shared by all worlds. */
let region: Fleet | undefined;

const STATIONS = 500;
const UNITS_WITHOUT_STATION = 5_000;

function createRegion(): Fleet {
  const systemGid = systemGids.region;
  const stations = Array.from({ length: STATIONS }, (_, index): StationEntry => {
    const { latitude, longitude } = scatter(index, STATIONS, 30_000);
    return {
      gid: gid('station', 10_000 + index),
      id: 10_000 + index,
      name: `Stop ${index + 1}`,
      system_gid: systemGid,
      lat: latitude,
      long: longitude,
      hardware_type_name: index % 3 ? 'bike' : 'e-bike',
      radius: 50,
      pictureCount: 1,
    };
  });
  const atStations = stations.flatMap((station, index) =>
    [0, 1].map(slot => createRegionUnit(2 * index + slot, { stationGid: station.gid })),
  );
  const withoutStation = Array.from({ length: UNITS_WITHOUT_STATION }, (_, index) =>
    createRegionUnit(2 * STATIONS + index, scatter(index, UNITS_WITHOUT_STATION, 4_000)),
  );
  return {
    systems: [createSystem(7, 'Greater Merrow', 'bike', systemGid, {})],
    stations,
    units: [...atStations, ...withoutStation],
  };
}

function createRegionUnit(index: number, location: Partial<Unit>): Unit {
  return {
    gid: gid('unit', 10_000 + index),
    id: 110_000 + index,
    number: 10_000 + index,
    code: `region-${index + 1}`,
    productName: 'Okai Scooter',
    typeName: 'scooter',
    systemGid: systemGids.region,
    batteryPercent: index % 101,
    children: [],
    parents: [],
    ...location,
  };
}

/** Returns one of `count` points that are spread evenly over a disc, always in the same way. */
function scatter(index: number, count: number, radiusMetres: number) {
  const distance = radiusMetres * Math.sqrt((index + 0.5) / count);
  const GOLDEN_ANGLE = 2.399963;
  const angle = index * GOLDEN_ANGLE;
  return pointAt(distance * Math.sin(angle), distance * Math.cos(angle));
}
