import type * as Leaflet from 'leaflet';
import { createContext, use } from 'react';

import type { MarkerPane } from './MarkerPane';

export type LeafletContextValue = {
  leaflet: typeof Leaflet;
  map: Leaflet.Map;
  markers: MarkerPane;
};

export const LeafletContext = createContext<LeafletContextValue | null>(null);

/** For the children of a `MapView`, which mount only once the Leaflet map exists. */
export function useLeaflet() {
  const value = use(LeafletContext);
  if (!value) throw new Error('This belongs inside a MapView');
  return value;
}
