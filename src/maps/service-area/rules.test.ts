import { getIconSizeForRegion } from './getIconSizeForRegion';
import { findNearest, getDistanceMiles, squaredDegreesBetween } from './nearest';
import { placesToDraw, regionOfPlaces } from './placesToDraw';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  { which: 'first of equals', from: at(0, 0), stations: [at(0.003, 0), at(0, 0.003)], index: 0 },
  { which: 'fewest degrees', from: at(60, 0), stations: [at(60, 0.012), at(60.01, 0)], index: 1 },
  { which: 'no station', from: at(0, 0), stations: [], index: -1 },
])('the nearest station on the small map: $which', ({ from, stations, index }) => {
  expect(findNearest(from, stations, squaredDegreesBetween)?.place).toBe(stations[index]);
});

test('a degree of latitude is 69.1 miles', () => {
  expect(getDistanceMiles(0, 0, 1, 0)).toBeCloseTo(69.1, 1);
  expect(getDistanceMiles(44, -73, 44, -73)).toBe(0);
});

test.each([
  { span: undefined, size: 24 },
  { span: 0.006, size: 20 },
  { span: 0.01, size: 16 },
  { span: 0, size: 16 },
  { span: 0.004, size: 28 },
])('icons have the size $size on a map of this height in degrees: $span', ({ span, size }) => {
  const region =
    span === undefined ? span : { ...at(44, -73), latitudeDelta: span, longitudeDelta: span };
  expect(getIconSizeForRegion(region)).toBe(size);
});

test('what has no coordinates is left out, and the rest of the map stays', () => {
  const [corner, station] = [at(44, -73), { id: 1, ...at(0, 0) }];
  const answer = {
    zones: [
      { id: 1, coordinates: [corner, {}, null, { latitude: null, longitude: -73 }, corner] },
      { id: 2, coordinates: [{}] },
      { id: 3 },
      { id: 4, coordinates: '' },
    ],
    locations: [station, { id: 2, latitude: 44 }],
  } as Parameters<typeof placesToDraw>[0];

  expect(placesToDraw(answer)).toEqual({
    zones: [{ id: 1, coordinates: [corner, corner] }],
    stations: [station],
  });
});

test('a map of a single station shows its neighbourhood', () => {
  const region = regionOfPlaces([], [at(44, -73)]);
  expect(region).toEqual({ ...at(44, -73), latitudeDelta: 0.01, longitudeDelta: 0.01 });
});
