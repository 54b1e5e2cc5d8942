import { MapPolygon } from '@/maps/map-view';
import { getZoneColor } from '@/maps/zones';
import type { Station } from '@/services/records';

import { zonesOf } from './stationsOnMap';

export function Zones({ stations }: { stations: readonly Station[] }) {
  return zonesOf(stations).map(({ id, zoneType, coordinates }) => {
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
