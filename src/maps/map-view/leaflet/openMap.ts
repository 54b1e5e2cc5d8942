import type * as Leaflet from 'leaflet';
import { createContext, use } from 'react';

import type { MarkerPane } from './MarkerPane';

export type OpenMap = { leaflet: typeof Leaflet; map: Leaflet.Map; markers: MarkerPane };

export const OpenMapContext = createContext<OpenMap | null>(null);

/** The map around this component: what belongs on a map is mounted once it is open. */
export function useOpenMap() {
  const open = use(OpenMapContext);
  if (!open) throw new Error('This belongs inside a MapView');
  return open;
}
