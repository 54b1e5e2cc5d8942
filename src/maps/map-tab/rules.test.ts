import { act, renderHook } from '@testing-library/react-native';

import type { Rental, Station } from '@/services/records';

import { locateRental } from './coordinates';
import { formatOperatingHours } from './operatingHours';
import { groupStations, stationsNearRegion, zonesFromStations } from './stationsOnMap';
import { thinOutMarkers } from './thinOutMarkers';
import { useThrottledRegion } from './useThrottledRegion';

const depot: Station = { gid: 'S1', name: 'Depot', lat: 44.4, long: -73.2, numModules: 3 };

test('stations of one name and place become one group with all their units', () => {
  const stations = [
    depot,
    { ...depot, gid: 'S2', name: 'Yard' },
    { ...depot, gid: 'S3', name: 'Depot', numModules: null },
    { ...depot, gid: 'S4', name: 'Depot', numModules: 2 },
  ];
  const { singles, groups } = groupStations(stations);
  expect(singles).toEqual([stations[1]]);
  expect(groups).toEqual([
    expect.objectContaining({
      id: 'Depot-44.4--73.2',
      gid: 'S1',
      numModules: 5,
      stations: [stations[0], stations[2], stations[3]],
    }),
  ]);
});

test('stations are kept up to 25 screens away, and never without coordinates', () => {
  const region = { latitude: 44.4, longitude: -73.2, latitudeDelta: 0.1, longitudeDelta: 0.04 };
  const at = (gid: string, lat: number | null, long: number | null) => ({ gid, lat, long });
  const stations = groupStations([
    at('24 screens north', 46.8, -73.2),
    at('26 screens north', 47, -73.2),
    at('24 screens west', 44.4, -74.16),
    at('26 screens west', 44.4, -74.24),
    { ...depot, gid: 'group' },
    { ...depot, gid: 'its other half' },
  ]);
  const gids = stationsNearRegion(stations, region).map(({ gid }) => gid);
  expect(gids).toEqual(['24 screens north', '24 screens west', 'group']);

  const wholeWorld = { latitude: 0, longitude: 0, latitudeDelta: 180, longitudeDelta: 360 };
  const unlocated = groupStations([
    at('latitude 0', 0, -73.2),
    at('longitude 0', 44.4, 0),
    at('no latitude', null, -73.2),
    at('no longitude', 44.4, null),
    at('a text', '44.4' as never, '-73.2' as never),
  ]);
  expect(stationsNearRegion(unlocated, wholeWorld)).toEqual([]);
});

test('of a crowd of markers those with most units stay, and the same ones when the map moves', () => {
  const shown = { latitude: 44, longitude: -73, latitudeDelta: 0.04, longitudeDelta: 0.028 };
  const crowd = Array.from({ length: 900 }, (_, index) => ({
    lat: 43.98 + (index % 30) / 750,
    long: -73.014 + Math.floor(index / 30) / 1_072,
    numModules: index % 7 ? 0 : 3,
  }));
  const kept = thinOutMarkers(crowd, shown);
  expect(kept.length).toBeLessThanOrEqual(200);
  // 129 places have something to rent.
  expect(kept.filter(({ numModules }) => numModules).length).toBeGreaterThan(110);
  // Further north, the same screen shows slightly fewer degrees.
  const moved = { ...shown, latitude: 44.003, latitudeDelta: 0.039998 };
  expect(thinOutMarkers(crowd, moved)).toEqual(kept);
  // 200 markers are all shown, even two at the same place.
  const pairs = crowd.slice(0, 100).flatMap(place => [place, place]);
  expect(thinOutMarkers(pairs, shown)).toHaveLength(200);
  expect(thinOutMarkers(crowd.slice(0, 211), shown).length).toBeGreaterThan(100);
});

test('a zone keeps the corners that can be read, and needs three of them', () => {
  const corner = { latitude: 44, longitude: -73 };
  const readable = [[44, -73], { lat: 44, lng: -73 }, { latitude: 44, long: -73 }, corner];
  const unreadable = [null, 'here', [44], { lat: 44 }, { lat: '44', lng: '-73' }, [NaN, -73]];
  const zone = (polygon_coordinates: unknown) => ({ gid: 'S1', id: 7, polygon_coordinates });
  const zones = zonesFromStations([
    zone([...unreadable, ...readable]),
    { ...zone(readable), gid: undefined, zone_type: 'parking' },
    zone(readable.slice(2)),
    zone([...unreadable, corner, corner]),
    zone('44,-73'),
    {},
  ] as Station[]);

  const coordinates = readable.map(() => corner);
  expect(zones).toEqual([
    { id: 'S1', zoneType: undefined, coordinates },
    { id: 7, zoneType: 'parking', coordinates },
  ]);
});

test('quick moves of the map change the throttled region only twice, a second apart', () => {
  jest.useFakeTimers();
  const [first, second, last] = [1, 2, 3].map(latitude => ({
    latitude,
    longitude: 0,
    latitudeDelta: 0.01,
    longitudeDelta: 0.01,
  }));
  const { result, rerender } = renderHook(useThrottledRegion, { initialProps: first });
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe(first);

  rerender(second);
  act(() => jest.advanceTimersByTime(500));
  rerender(last);
  act(() => jest.advanceTimersByTime(498));
  expect(result.current).toBe(first);
  act(() => jest.advanceTimersByTime(2));
  expect(result.current).toBe(last);
  jest.useRealTimers();
});

const hardware = { last_lat: 1, last_lng: 2 };
const start = { latitude: 0, longitude: 4, station: { latitude: 5, longitude: 6 } };

test.each<{ where: string; rental: Omit<Rental, 'id'>; latitude?: number }>([
  { where: 'where its unit is', rental: { hardware, start }, latitude: 1 },
  { where: 'where it started', rental: { hardware: { last_lat: 1 }, start }, latitude: 0 },
  {
    where: 'at its start station',
    rental: { hardware: null, start: { ...start, longitude: null } },
    latitude: 5,
  },
  { where: 'nowhere if a longitude is missing', rental: { start: { station: { latitude: 5 } } } },
])('the map shows a rental $where', ({ rental, latitude }) => {
  expect(locateRental({ id: 'R1', ...rental })?.latitude).toBe(latitude);
});

test('opening hours are given in the time zone of the phone', () => {
  const today = new Date(2026, 5, 1, 9);
  const utcSecondsAt = (hour: number, minute: number) => {
    const instant = new Date(2026, 5, 1, hour, minute);
    return instant.getUTCHours() * 3_600 + instant.getUTCMinutes() * 60;
  };
  const hours = (opens: [number, number], closes: [number, number]) =>
    formatOperatingHours(utcSecondsAt(...opens), utcSecondsAt(...closes), today);

  expect(hours([8, 0], [18, 30])).toBe('Daily 8 AM - 6:30 PM');
  expect(hours([0, 5], [12, 0])).toBe('Daily 12:05 AM - 12 PM');
  expect(formatOperatingHours(null, undefined, today)).toBe('Daily 12 AM - 12 AM');
});
