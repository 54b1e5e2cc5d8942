import type { SystemZone } from '@/services/records';

import { pointAt, type Point } from './places';

/** Zones of every type. The service area comes first, so that the map draws the others above it. */
export function createZones(): SystemZone[] {
  const zones: [name: string, zoneType: string, coordinates: Point[]][] = [
    ['Merrow', 'system', rectangle(0, 300, 8_400, 4_600)],
    ['Depot Street parking', 'parking', rectangle(-900, 650, 160, 260)],
    ['Maple Square', 'PREFERRED', rectangle(150, 150, 180, 180)],
    ['Market lanes', 'slowzone', lShape(350, -450)],
    ['Old cemetery', 'restricted', rectangle(1_980, 1_580, 400, 300)],
    ['Rail yard', 'nogo', rectangle(-2_300, -450, 700, 240)],
    ['Morning drop', 'deployment', rectangle(-450, 1_900, 160, 160)],
    ['Film set', 'temporary', rectangle(950, 150, 140, 200)],
    ['Lone corner', 'parking', [pointAt(700, 700)]],
    ['Not drawn yet', 'parking', []],
  ];
  return zones.map(([name, zoneType, coordinates], index) => ({
    id: index + 1,
    name,
    zoneType,
    coordinates,
  }));
}

/** The corners of a rectangle. `north` and `east` are its middle, in metres from the city's centre. */
export function rectangle(north: number, east: number, height: number, width: number) {
  const [up, right] = [height / 2, width / 2];
  return [
    pointAt(north - up, east - right),
    pointAt(north - up, east + right),
    pointAt(north + up, east + right),
    pointAt(north + up, east - right),
  ];
}

/** An L, which does not contain its own middle. */
function lShape(north: number, east: number) {
  return [
    pointAt(north, east),
    pointAt(north, east + 400),
    pointAt(north + 60, east + 400),
    pointAt(north + 60, east + 60),
    pointAt(north + 400, east + 60),
    pointAt(north + 400, east),
  ];
}
