export type Point = { latitude: number; longitude: number };

/** The whole city lies around this point, between the hill and the lake to its west. */
export const cityCentre: Point = { latitude: 44.4775, longitude: -73.2155 };

export const METRES_PER_DEGREE = 111_320;
export const metresPerLongitude =
  METRES_PER_DEGREE * Math.cos((cityCentre.latitude * Math.PI) / 180);

/** A point so many metres north and east of the city's centre. */
export function place(northMetres: number, eastMetres: number): Point {
  const { latitude, longitude } = cityCentre;
  return {
    latitude: round(latitude + northMetres / METRES_PER_DEGREE),
    longitude: round(longitude + eastMetres / metresPerLongitude),
  };
}

/** Six decimals are a tenth of a metre. */
function round(degrees: number) {
  return Math.round(degrees * 1e6) / 1e6;
}

export function metresBetween(a: Point, b: Point) {
  const north = (a.latitude - b.latitude) * METRES_PER_DEGREE;
  const east =
    (a.longitude - b.longitude) * METRES_PER_DEGREE * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}

/** Counts the outline's edges that a line from the point towards the east crosses. */
export function isInside({ latitude, longitude }: Point, outline: Point[]) {
  const crossed = outline.filter((from, index) => {
    const to = outline[(index + 1) % outline.length] ?? from;
    if (from.latitude > latitude === to.latitude > latitude) return false;
    const share = (latitude - from.latitude) / (to.latitude - from.latitude);
    return longitude < from.longitude + share * (to.longitude - from.longitude);
  });
  return crossed.length % 2 === 1;
}
