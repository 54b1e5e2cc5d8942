import type { Station } from '@/services/records';

import { gid } from './ids';
import { place } from './places';
import { systemGids } from './systemGids';
import { box } from './zones';

/** A place where units stand. Its count and its system's name are worked out when asked for. */
export type StationPlace = Station & {
  gid: string;
  id: number;
  name: string;
  system_gid: string;
  /** Returns count within so many metres. */
  radius: number;
  /** How many pictures it has; without any it has no icon either. */
  pictures: number;
};

/** The stations that other records and tests name. */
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

type Row = [name: string, systemGid: string, more: Partial<StationPlace>];

export function createStations(): StationPlace[] {
  // The city lies on the lake's east shore: piers and beach are in the west.
  const rows: Row[] = [
    ['North Pier', systemGids.kayaks, { ...at(2_300, -1_500), ...daytime, ...type('kayak') }],
    ['Ferry Landing', systemGids.kayaks, { ...at(-700, -1_250), ...type('kayak'), pictures: 0 }],
    [
      'Maple Square',
      systemGids.bikes,
      {
        ...at(150, 150),
        ...daytime,
        ...type('bike'),
        zone_type: 'preferred',
        polygon_coordinates: box(150, 150, 180, 180).map(corner => [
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
        polygon_coordinates: box(-80, 1_350, 60, 90).map(corner => ({
          lat: corner.latitude,
          lng: corner.longitude,
        })),
      },
    ],
    ['Courthouse Cellar', systemGids.lockers, { ...at(600, -600), ...type('bike room') }],
    ['Park Shed', systemGids.games, { ...at(2_500, 450), ...daytime }],
    ['Sandbar', systemGids.chairs, { ...at(-2_500, -1_550), ...type('beach chair') }],
    // Names that a marker's kind is guessed from.
    ['Scooter Corner', systemGids.bikes, { ...at(1_500, 1_400), ...daytime }],
    ['Supply Yard', systemGids.lockers, { ...at(-2_200, -250), ...type('IoT') }],
    ['SUP Beach', systemGids.lockers, { ...at(1_050, -1_350), ...type('locker') }],
    ['Pump Track', systemGids.bikes, { ...at(-3_000, 1_000), ...type('scooter') }],
    // Places that a map cannot or should not show.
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
    pictures: 3,
    ...more,
  }));
}

function at(north: number, east: number) {
  const { latitude, longitude } = place(north, east);
  return { lat: latitude, long: longitude };
}

function type(hardware_type_name: string) {
  return { hardware_type_name };
}
