import type { Region } from '@/maps/map-view/MapView.types';

import { INITIAL_DELTAS } from './places';

const REGION_THROTTLE_MS = 1_000;
/** Farther out there would be more free units than anybody can tell apart. */
const FREE_ROAM_MAX_DELTA = 0.06;

/** What the markers are chosen by. It follows the map, but not every one of its moves. */
export type View = {
  handledAt: number;
  /** The map's height in degrees. */
  zoom: number;
  /** Where stations are drawn. */
  stationRegion?: Region;
  /** Where free units are drawn, once the rider is close enough. */
  freeRoamRegion?: Region;
};

export const firstView: View = { handledAt: 0, zoom: INITIAL_DELTAS.latitudeDelta };

/** Of a quick series of moves only the first counts: each may cost a call. */
export function viewAfterMove(view: View, region: Region, now: number): View {
  if (now - view.handledAt < REGION_THROTTLE_MS) return view;
  const isClose = region.latitudeDelta <= FREE_ROAM_MAX_DELTA;
  return {
    handledAt: now,
    zoom: region.latitudeDelta,
    stationRegion: region,
    freeRoamRegion: isClose ? region : undefined,
  };
}
