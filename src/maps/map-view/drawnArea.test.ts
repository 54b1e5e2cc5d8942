import { areaToDraw, nextDrawn } from './drawnArea';
import type { Region } from './MapView.types';

const seen: Region = { latitude: 44, longitude: -73, latitudeDelta: 0.02, longitudeDelta: 0.01 };
const area = areaToDraw(null, seen);

test.each([
  { move: 'a little way', to: { latitude: 44.009 }, isKept: true },
  { move: 'beyond the spare room in the north', to: { latitude: 44.011 }, isKept: false },
  { move: 'beyond the spare room in the west', to: { longitude: -73.006 }, isKept: false },
  { move: 'a little closer', to: { latitudeDelta: 0.015 }, isKept: true },
  { move: 'much closer', to: { latitudeDelta: 0.01 }, isKept: false },
  { move: 'far out', to: { latitudeDelta: 0.1 }, isKept: false },
])('after a move $move the drawn area is kept: $isKept', ({ to, isKept }) => {
  expect(areaToDraw(area, { ...seen, ...to }) === area).toBe(isKept);
});

test('markers come and go a few at a time until those of the area are drawn', () => {
  const markersAt = (latitude: number) =>
    Array.from({ length: 25 }, (_, index) => ({
      key: `${latitude} ${index}`,
      props: { latitude, longitude: -73 },
    }));
  const near = markersAt(44);
  const far = markersAt(45);
  const markers = [...far, ...near];

  let drawn: ReturnType<typeof nextDrawn> = new Set(far.map(({ key }) => key));
  const steps = [drawn];
  for (;;) {
    const next = nextDrawn(drawn, markers, area);
    if (next === drawn) break;
    steps.push((drawn = next));
  }
  expect([...drawn]).toEqual(near.map(({ key }) => key));
  expect(steps.length).toBe(6);

  expect(nextDrawn(drawn, near.slice(1), area).size).toBe(24);
});
