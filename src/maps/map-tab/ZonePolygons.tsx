import { MapPolygon } from '@/maps/map-view';
import { getZoneColor } from '@/maps/zones';
import type { Station } from '@/services/records';

import { zonesFromStations } from './stationsOnMap';

export function ZonePolygons({ stations }: { stations: readonly Station[] }) {
  return zonesFromStations(stations).map(({ id, zoneType, coordinates }) => {
    const { stroke, fill } = getZoneColor(zoneType);
    return (
      <MapPolygon
        key={id}
        coordinates={coordinates}
        strokeColor={stroke}
        strokeWidth={2}
        fillColor={fill}
      />
    );
  });
}
