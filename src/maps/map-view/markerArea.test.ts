import type { Region } from './MapView.types';
import { nextMountedKeys, updateMarkerArea } from './markerArea';

const visible: Region = { latitude: 44, longitude: -73, latitudeDelta: 0.02, longitudeDelta: 0.01 };
const area = updateMarkerArea(null, visible);

test.each([
  { move: 'a little way', to: { latitude: 44.004 }, outcome: 'kept' },
  { move: 'beyond the spare room in the north', to: { latitude: 44.006 }, outcome: 'replaced' },
  { move: 'beyond the spare room in the west', to: { longitude: -73.003 }, outcome: 'replaced' },
  { move: 'a little closer', to: { latitudeDelta: 0.015 }, outcome: 'kept' },
  { move: 'much closer', to: { latitudeDelta: 0.01 }, outcome: 'replaced' },
  { move: 'far out', to: { latitudeDelta: 0.1 }, outcome: 'replaced' },
])('after a move $move the marker area is $outcome', ({ to, outcome }) => {
  const next = updateMarkerArea(area, { ...visible, ...to });
  expect(next === area ? 'kept' : 'replaced').toBe(outcome);
});

test('markers are mounted and unmounted a few at a time until only those of the area are left', () => {
  const markersAt = (latitude: number) =>
    Array.from({ length: 25 }, (_, index) => ({
      key: `${latitude} ${index}`,
      props: { latitude, longitude: -73 },
    }));
  const near = markersAt(44);
  const far = markersAt(45);
  const markers = [...far, ...near];

  let mounted: ReturnType<typeof nextMountedKeys> = new Set(far.map(({ key }) => key));
  const counts = [1, 2, 3, 4, 5].map(() => {
    mounted = nextMountedKeys(mounted, markers, area);
    return mounted.size;
  });
  expect(counts).toEqual([15, 5, 5, 15, 25]);
  expect([...mounted]).toEqual(near.map(({ key }) => key));
  expect(nextMountedKeys(mounted, markers, area)).toBe(mounted);

  expect(nextMountedKeys(mounted, near.slice(1), area).size).toBe(24);
});
