export type Point = { latitude: number; longitude: number };

/** The centre of the sandbox's city. A lake lies to its west. */
export const cityCentre: Point = { latitude: 44.4775, longitude: -73.2155 };

export const METRES_PER_DEGREE = 111_320;
export const metresPerLongitude =
  METRES_PER_DEGREE * Math.cos((cityCentre.latitude * Math.PI) / 180);

/** Returns the point at this distance from the city's centre. */
export function pointAt(northMetres: number, eastMetres: number): Point {
  const { latitude, longitude } = cityCentre;
  return {
    latitude: roundDegrees(latitude + northMetres / METRES_PER_DEGREE),
    longitude: roundDegrees(longitude + eastMetres / metresPerLongitude),
  };
}

/** Rounds to six decimals, which is about a tenth of a metre. */
function roundDegrees(degrees: number) {
  return Math.round(degrees * 1e6) / 1e6;
}

export function metresBetween(a: Point, b: Point) {
  const north = (a.latitude - b.latitude) * METRES_PER_DEGREE;
  const east =
    (a.longitude - b.longitude) * METRES_PER_DEGREE * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}

/** A point is inside if a line from it to the east crosses an odd number of the outline's edges. */
export function isInside({ latitude, longitude }: Point, outline: Point[]) {
  const crossedEdges = outline.filter((from, index) => {
    const to = outline[(index + 1) % outline.length] ?? from;
    if (from.latitude > latitude === to.latitude > latitude) return false;
    const share = (latitude - from.latitude) / (to.latitude - from.latitude);
    return longitude < from.longitude + share * (to.longitude - from.longitude);
  });
  return crossedEdges.length % 2 === 1;
}
