import { MapCircle, MapMarkers } from '@/maps/map-view';
import { StationMarkerV2 } from '@/maps/markers';

import type { DrawnStation } from './placesToDraw';

type StationsOnMapProps = {
  stations: readonly DrawnStation[];
  onPress?: (station: DrawnStation) => void;
};

/** Station markers, each with the circle within which a unit counts as returned to the station. */
export function StationsOnMap({ stations, onPress }: StationsOnMapProps) {
  return (
    <>
      {stations.map(({ id, radius, latitude, longitude }) =>
        radius ? (
          <MapCircle
            key={id}
            center={{ latitude, longitude }}
            radiusMetres={radius}
            strokeColor="rgba(0, 183, 189, 0.6)"
            strokeWidth={1.5}
            fillColor="rgba(0, 183, 189, 0.1)"
          />
        ) : null,
      )}
      <MapMarkers>
        {stations.map(station => (
          <StationMarkerV2
            key={station.id}
            latitude={station.latitude}
            longitude={station.longitude}
            markerType={station.hardwareTypeName ?? ''}
            stationId={String(station.id)}
            numModules={station.available}
            stationName={station.name}
            onPress={onPress && (() => onPress(station))}
          />
        ))}
      </MapMarkers>
    </>
  );
}
