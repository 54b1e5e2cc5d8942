import type { SystemZone } from '@/services/records';

import { place, type Point } from './places';

/** Zones of every type; the whole service area comes first, so that the others lie on top. */
export function createZones(): SystemZone[] {
  const zones: [name: string, zoneType: string, coordinates: Point[]][] = [
    ['Merrow', 'system', box(0, 300, 8_400, 4_600)],
    ['Depot Street parking', 'parking', box(-900, 650, 160, 260)],
    ['Maple Square', 'PREFERRED', box(150, 150, 180, 180)],
    ['Market lanes', 'slowzone', lShape(350, -450)],
    ['Old cemetery', 'restricted', box(1_980, 1_580, 400, 300)],
    ['Rail yard', 'nogo', box(-2_300, -450, 700, 240)],
    ['Morning drop', 'deployment', box(-450, 1_900, 160, 160)],
    ['Film set', 'temporary', box(950, 150, 140, 200)],
    ['Lone corner', 'parking', [place(700, 700)]],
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
