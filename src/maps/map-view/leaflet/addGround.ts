import { control, GridLayer, tileLayer, type Map } from 'leaflet';

import { settings } from '@/services/settings';

/** The operator's map pictures, or a quiet grid that lets a move be seen. */
export function addGround(map: Map) {
  if (settings.MAP_TILES_URL) {
    tileLayer(settings.MAP_TILES_URL, { attribution: settings.MAP_ATTRIBUTION }).addTo(map);
    control.attribution({ prefix: false }).addTo(map);
    return;
  }
  new Grid().addTo(map);
}

class Grid extends GridLayer {
  protected override createTile() {
    const tile = document.createElement('div');
    tile.className = 'map-grid';
    return tile;
  }
}
