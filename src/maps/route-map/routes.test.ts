import { calculateDistance, calculateMapRegion, routesToDraw } from './routes';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const record = (id: string, display_name?: string) => ({ id, display_name, route: [at(1, 2)] });

test('routes after one without points keep their numbers and colours', () => {
  const routes = routesToDraw([
    { id: 'empty', route: [] },
    record('second'),
    record('third', 'Bay'),
  ]);
  expect(routes).toMatchObject([
    { id: 'second', displayName: 'Route 2', color: '#FF5722' },
    { id: 'third', displayName: 'Bay', color: '#4CAF50' },
  ]);
  expect(routesToDraw(record('single'))).toHaveLength(1);
  expect(routesToDraw(null)).toEqual([]);

  const nine = routesToDraw(Array.from({ length: 9 }, (_, index) => record(String(index))));
  expect(nine[8]?.color).toBe(nine[0]?.color);
});

test('a map shows a whole route, and never less than a few streets', () => {
  expect(calculateMapRegion([at(44, -73), at(44, -72)])).toEqual({
    latitude: 44,
    longitude: -72.5,
    latitudeDelta: 0.01,
    longitudeDelta: 1.1,
  });
  expect(calculateMapRegion([])).toBeUndefined();
});

test('a route is as long as all its parts', () => {
  expect(calculateDistance([at(0, 0), at(1, 0), at(0, 0)])).toBeCloseTo(222.39, 2);
  expect(calculateDistance([at(1, 1)])).toBe(0);
});
