import type { MapPoint } from '@/maps/map-view';

import { findValidIconPlacement, getPolygonBounds, getPolygonCenter } from './geometry';
import { getZoneBgColor, getZoneColor } from './zoneStyles';

const at = (latitude: number, longitude: number): MapPoint => ({ latitude, longitude });
const near = ({ latitude, longitude }: MapPoint) => ({
  latitude: expect.closeTo(latitude, 9),
  longitude: expect.closeTo(longitude, 9),
});

/** Has a fourth corner on one side, so that its centre of gravity is not the average of its corners. */
const triangle = [at(0, 0), at(0, 0.5), at(0, 1), at(1, 0)];
/** Open to the north, with its middle in the notch: walls of this thickness on a side of ten. */
const uShape = (wall: number): [MapPoint, ...MapPoint[]] => [
  at(0, 0),
  at(0, 10),
  at(10, 10),
  at(10, 10 - wall),
  at(wall, 10 - wall),
  at(wall, wall),
  at(10, wall),
  at(10, 0),
];

test('the middle of a zone is its centre of gravity, in whichever direction it was drawn', () => {
  const third = near(at(1 / 3, 1 / 3));
  expect(getPolygonCenter(triangle)).toEqual(third);
  expect(getPolygonCenter(triangle.toReversed())).toEqual(third);

  const [south, west, side] = [44, -73, 0.0005];
  const tiny = [
    at(south, west),
    at(south, west + side),
    at(south + side, west + side),
    at(south + side, west),
  ];
  expect(getPolygonCenter(tiny)).toEqual(near(at(south + side / 2, west + side / 2)));
});

test.each([
  { zone: 'a triangle', place: 'in the middle', outline: triangle, badge: at(1 / 3, 1 / 3) },
  { zone: 'a U shape', place: 'inside, not in its notch', outline: uShape(3), badge: at(2, 2) },
  { zone: 'a very thin U shape', place: 'on a corner', outline: uShape(1), badge: at(0, 0) },
])('the badge of $zone is $place', ({ outline, badge }) => {
  expect(findValidIconPlacement(outline as [MapPoint])).toEqual(near(badge));
});

test('a map frames a zone with a tenth of its size to spare', () => {
  expect(getPolygonBounds(uShape(1))).toEqual({
    ...at(5, 5),
    latitudeDelta: 11,
    longitudeDelta: 11,
  });
  expect(getPolygonBounds([at(1, 2)])).toEqual({
    ...at(1, 2),
    latitudeDelta: 0,
    longitudeDelta: 0,
  });
  expect(getPolygonBounds([])).toBeUndefined();
});

test('zone types count in any case, and unknown ones are grey', () => {
  expect(getZoneColor('NoGo')).toEqual({ stroke: '#D32F2F', fill: '#F4433626' });
  expect(getZoneBgColor('Restricted')).toBe('#F0A918');
  for (const unknown of ['temporary', 'constructor', null, undefined]) {
    expect(getZoneBgColor(unknown)).toBe('#757575');
  }
});
