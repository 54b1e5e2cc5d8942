import type { MapPoint, Region } from '@/maps/map-view';

/** In square degrees. For smaller outlines the centre-of-gravity formula would divide by almost 0. */
const MIN_AREA = 0.000001;

/** The centre of gravity, which may lie outside the outline. Tiny outlines get the corners' average. */
export function getPolygonCenter(outline: readonly MapPoint[] | undefined): MapPoint {
  if (!outline?.length) return { latitude: 0, longitude: 0 };

  let doubleArea = 0;
  const weighted = { latitude: 0, longitude: 0 };
  const sum = { latitude: 0, longitude: 0 };
  for (const [from, to] of edgesOf(outline)) {
    const cross = from.latitude * to.longitude - to.latitude * from.longitude;
    doubleArea += cross;
    weighted.latitude += (from.latitude + to.latitude) * cross;
    weighted.longitude += (from.longitude + to.longitude) * cross;
    sum.latitude += from.latitude;
    sum.longitude += from.longitude;
  }
  const isTiny = Math.abs(doubleArea / 2) < MIN_AREA;
  return isTiny ? divide(sum, outline.length) : divide(weighted, 3 * doubleArea);
}

const divide = ({ latitude, longitude }: MapPoint, divisor: number): MapPoint => ({
  latitude: latitude / divisor,
  longitude: longitude / divisor,
});

/** Ray casting: a point is inside if a line from it to the east crosses an odd number of edges. */
export function isPointInPolygon(
  { latitude, longitude }: MapPoint,
  outline: readonly MapPoint[] | undefined,
) {
  if (!outline) return false;
  const crossed = edgesOf(outline).filter(([from, to]) => {
    if (from.latitude > latitude === to.latitude > latitude) return false;
    const share = (latitude - from.latitude) / (to.latitude - from.latitude);
    return longitude < from.longitude + (to.longitude - from.longitude) * share;
  });
  return crossed.length % 2 === 1;
}

const GRID_SHARES = [0.2, 0.4, 0.6, 0.8];

/** Where a zone's badge goes: the centre if it lies inside, else a grid point inside, else a corner. */
export function findValidIconPlacement(outline: readonly [MapPoint, ...MapPoint[]]): MapPoint {
  const center = getPolygonCenter(outline);
  if (isPointInPolygon(center, outline)) return center;

  const { south, west, height, width } = boxOf(outline);
  const grid = GRID_SHARES.flatMap(y =>
    GRID_SHARES.map(x => ({ latitude: south + height * y, longitude: west + width * x })),
  );
  return grid.find(point => isPointInPolygon(point, outline)) ?? outline[0];
}

/** The region that shows all points, with a margin. */
export function getPolygonBounds(points: readonly MapPoint[] | undefined): Region | undefined {
  if (!points?.length) return undefined;
  const { south, west, height, width } = boxOf(points);
  return {
    latitude: south + height / 2,
    longitude: west + width / 2,
    latitudeDelta: height * 1.1,
    longitudeDelta: width * 1.1,
  };
}

function edgesOf(outline: readonly MapPoint[]) {
  return outline.map((from, index) => [from, outline[index + 1] ?? outline[0] ?? from] as const);
}

function boxOf(points: readonly MapPoint[]) {
  const [south, height] = minAndExtent(points.map(({ latitude }) => latitude));
  const [west, width] = minAndExtent(points.map(({ longitude }) => longitude));
  return { south, west, height, width };
}

function minAndExtent(values: number[]) {
  // Not `Math.min(...values)`: a long ride has more points than a call can have arguments.
  const min = values.reduce((a, b) => Math.min(a, b));
  const max = values.reduce((a, b) => Math.max(a, b));
  return [min, max - min] as const;
}
