import type { SystemZone } from '@/services/records';

import { place, type Point } from './places';

/** Zones of every type; the whole service area comes first, so that the others lie on top. */
export function createZones(): SystemZone[] {
  const zones: [name: string, zoneType: string, coordinates: Point[]][] = [
    ['Merrow', 'system', box(0, 0, 3_200, 2_600)],
    ['Depot Street parking', 'parking', box(-400, 300, 160, 260)],
    ['Maple Square', 'PREFERRED', box(150, 150, 180, 180)],
    ['Market lanes', 'slowzone', lShape(300, -450)],
    ['Old cemetery', 'restricted', box(800, 700, 260, 300)],
    ['Rail yard', 'nogo', box(-900, -500, 300, 500)],
    ['Morning drop', 'deployment', box(-100, 800, 120, 120)],
    ['Film set', 'temporary', box(600, -100, 100, 160)],
    ['Lone corner', 'parking', [place(450, 450)]],
    ['Not drawn yet', 'parking', []],
  ];
  return zones.map(([name, zoneType, coordinates], index) => ({
    id: index + 1,
    name,
    zoneType,
    coordinates,
  }));
}

/** A rectangle around a point, all in metres from the city's centre. */
export function box(north: number, east: number, height: number, width: number) {
  const [up, right] = [height / 2, width / 2];
  return [
    place(north - up, east - right),
    place(north - up, east + right),
    place(north + up, east + right),
    place(north + up, east - right),
  ];
}

/** Its middle lies outside it. */
function lShape(north: number, east: number) {
  return [
    place(north, east),
    place(north, east + 400),
    place(north + 60, east + 400),
    place(north + 60, east + 60),
    place(north + 400, east + 60),
    place(north + 400, east),
  ];
}
