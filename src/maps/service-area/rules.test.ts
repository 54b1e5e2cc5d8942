import { getIconSizeForRegion } from './getIconSizeForRegion';
import { findNearest, getDistanceMiles, squaredDegreesBetween } from './nearest';
import { placesToDraw } from './placesToDraw';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  {
    which: 'the first of two equally near stations',
    from: at(0, 0),
    stations: [at(0.003, 0), at(0, 0.003)],
    nearest: 0,
  },
  {
    which: 'the station that is fewer degrees away',
    from: at(60, 0),
    stations: [at(60, 0.012), at(60.01, 0)],
    nearest: 1,
  },
  { which: 'no station if there is none', from: at(0, 0), stations: [], nearest: -1 },
])('the small map is framed with $which', ({ from, stations, nearest }) => {
  expect(findNearest(from, stations, squaredDegreesBetween)?.place).toBe(stations[nearest]);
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
])('on a map that is $span degrees high, icons have the size $size', ({ span, size }) => {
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
    ],
    locations: [station, { id: 2, latitude: 44 }],
  } as Parameters<typeof placesToDraw>[0];

  expect(placesToDraw(answer)).toEqual({
    zones: [{ id: 1, coordinates: [corner, corner] }],
    stations: [station],
  });
});
