import { control, tileLayer, type Map } from 'leaflet';

import { settings } from '@/services/settings';

/** The pictures of land, water and streets under everything else. */
export function addGround(map: Map) {
  const attribution = settings.MAP_ATTRIBUTION;
  tileLayer(settings.MAP_TILES_URL, { attribution, maxZoom: map.getMaxZoom() }).addTo(map);
  if (attribution) control.attribution({ prefix: false }).addTo(map);
}
