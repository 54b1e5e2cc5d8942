import type { Station } from '@/services/records';

import { gid } from './ids';
import { pointAt } from './places';
import { systemGids } from './systemGids';
import { rectangle } from './zones';

/** A station as the sandbox stores it. Its number of available units is computed on request. */
export type StationEntry = Station & {
  gid: string;
  id: number;
  name: string;
  system_gid: string;
  /** How far from the station a unit can be returned, in metres. */
  radius: number;
  /** The number of photos. A station without any has no icon either. */
  pictureCount: number;
};

/** The stations that tests and other records refer to. */
export const stationGids = {
  northPier: gid('station', 1),
  ferryLanding: gid('station', 2),
  mapleSquare: gid('station', 3),
  depotBikes: gid('station', 4),
  depotEBikes: gid('station', 5),
  lockerRow: gid('station', 6),
  bikeRoom: gid('station', 7),
  parkShed: gid('station', 8),
  sandbar: gid('station', 9),
};

const HOUR = 3_600;
const daytime = { open_time: 10 * HOUR, close_time: 23 * HOUR };
const overnight = { open_time: 21 * HOUR, close_time: 9 * HOUR };

type Row = [name: string, systemGid: string, more: Partial<StationEntry>];

export function createStations(): StationEntry[] {
  // The lake is in the west, so piers and the beach have negative distances to the east.
  const rows: Row[] = [
    ['North Pier', systemGids.kayaks, { ...at(2_300, -1_500), ...daytime, ...type('kayak') }],
    [
      'Ferry Landing',
      systemGids.kayaks,
      { ...at(-700, -1_250), ...type('kayak'), pictureCount: 0 },
    ],
    [
      'Maple Square',
      systemGids.bikes,
      {
        ...at(150, 150),
        ...daytime,
        ...type('bike'),
        zone_type: 'preferred',
        polygon_coordinates: rectangle(150, 150, 180, 180).map(corner => [
          corner.latitude,
          corner.longitude,
        ]),
      },
    ],
    ['Union Depot', systemGids.bikes, { ...at(-900, 650), ...daytime, ...type('Bike') }],
    ['Union Depot', systemGids.eBikes, { ...at(-900, 650), ...daytime, ...type('e-bike') }],
    [
      'Bike Locker Row',
      systemGids.lockers,
      {
        ...at(-80, 1_350),
        ...overnight,
        ...type('locker'),
        zone_type: 'PARKING',
        polygon_coordinates: rectangle(-80, 1_350, 60, 90).map(corner => ({
          lat: corner.latitude,
          lng: corner.longitude,
        })),
      },
    ],
    ['Courthouse Cellar', systemGids.lockers, { ...at(600, -600), ...type('bike room') }],
    ['Park Shed', systemGids.games, { ...at(2_500, 450), ...daytime }],
    ['Sandbar', systemGids.chairs, { ...at(-2_500, -1_550), ...type('beach chair') }],
    // The app chooses the map markers of these stations by their names or hardware types.
    ['Scooter Corner', systemGids.bikes, { ...at(1_500, 1_400), ...daytime }],
    ['Supply Yard', systemGids.lockers, { ...at(-2_200, -250), ...type('IoT') }],
    ['SUP Beach', systemGids.lockers, { ...at(1_050, -1_350), ...type('locker') }],
    ['Pump Track', systemGids.bikes, { ...at(-3_000, 1_000), ...type('scooter') }],
    // Without a position, on the equator, and with an outline of two points only.
    ['Moving Trailer', systemGids.bikes, type('bike')],
    ['Equator Buoy', systemGids.kayaks, { lat: 0, long: -73.2155, ...type('kayak') }],
    [
      'Loading Bay',
      systemGids.bikes,
      {
        ...at(-1_000, 1_850),
        ...type('tracker'),
        zone_type: 'parking',
        polygon_coordinates: [
          [44.47, -73.2],
          [44.471, -73.2],
        ],
      },
    ],
  ];
  return rows.map(([name, system_gid, more], index) => ({
    gid: gid('station', index + 1),
    id: 501 + index,
    name,
    system_gid,
    radius: 75,
    pictureCount: 3,
    ...more,
  }));
}

function at(north: number, east: number) {
  const { latitude, longitude } = pointAt(north, east);
  return { lat: latitude, long: longitude };
}

function type(hardware_type_name: string) {
  return { hardware_type_name };
}
