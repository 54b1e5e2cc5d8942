import type { World } from '.';
import { gid } from './ids';
import { place } from './places';
import type { Rider } from './riders';
import type { StationPlace } from './stations';
import { systemGids } from './systemGids';
import { createSystem } from './systems';
import type { Unit } from './units';

export type Fleet = Pick<World, 'systems' | 'stations' | 'units'>;

/** What a rider can see and rent. */
export function fleetFor(rider: Rider, { systems, stations, units }: World): Fleet {
  if (!rider.seesRegion) return { systems, stations, units };
  region ??= createRegion();
  return {
    systems: [...systems, ...region.systems],
    stations: [...stations, ...region.stations],
    units: [...units, ...region.units],
  };
}

/** Large, so made once for all worlds, and only when somebody looks at it. */
let region: Fleet | undefined;

const STATIONS = 500;
const FREE_UNITS = 5_000;

function createRegion(): Fleet {
  const systemGid = systemGids.region;
  const stations = Array.from({ length: STATIONS }, (_, index): StationPlace => {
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
      pictures: 1,
    };
  });
  const atStations = stations.flatMap((station, index) =>
    [0, 1].map(slot => regionUnit(2 * index + slot, { stationGid: station.gid })),
  );
  const free = Array.from({ length: FREE_UNITS }, (_, index) =>
    regionUnit(2 * STATIONS + index, scatter(index, FREE_UNITS, 4_000)),
  );
  return {
    systems: [createSystem(7, 'Greater Merrow', 'bike', systemGid, {})],
    stations,
    units: [...atStations, ...free],
  };
}

function regionUnit(index: number, whereabouts: Partial<Unit>): Unit {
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
    ...whereabouts,
  };
}

/** Spreads points evenly over a disc, the same each time. */
function scatter(index: number, count: number, radiusMetres: number) {
  const distance = radiusMetres * Math.sqrt((index + 0.5) / count);
  const GOLDEN_ANGLE = 2.399963;
  const angle = index * GOLDEN_ANGLE;
  return place(distance * Math.sin(angle), distance * Math.cos(angle));
}
