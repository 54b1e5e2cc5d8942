import { control, tileLayer, type Map } from 'leaflet';

import { settings } from '@/services/settings';

/** Adds the background of land, water and streets, and its copyright notice. */
export function addTiles(map: Map) {
  const attribution = settings.MAP_ATTRIBUTION;
  tileLayer(settings.MAP_TILES_URL, { attribution, maxZoom: map.getMaxZoom() }).addTo(map);
  if (attribution) control.attribution({ prefix: false }).addTo(map);
}
