import { MapMarkers, type Region } from '@/maps/map-view';
import {
  inferDualSystemType,
  inferMarkerType,
  StationMarkerV2,
  type SelectedStation,
} from '@/maps/markers';
import type { Station } from '@/services/records';

import { groupStations, markerKey, stationsNearRegion, type LocatedStation } from './stationsOnMap';
import { thinOutMarkers } from './thinOutMarkers';

type StationMarkersProps = {
  stations: readonly Station[];
  region: Region;
  onPress: (station: SelectedStation) => void;
};

export function StationMarkers({ stations, region, onPress }: StationMarkersProps) {
  const nearbyStations = stationsNearRegion(groupStations(stations), region);
  return (
    <MapMarkers>
      {thinOutMarkers(nearbyStations, region).map(station => {
        const group = 'stations' in station ? station : undefined;
        return (
          <StationMarkerV2
            key={markerKey(station)}
            latitude={station.lat}
            longitude={station.long}
            markerType={markerTypeOf(station)}
            stationId={station.gid ?? ''}
            stationName={station.name}
            systemName={station.systemName}
            openTime={station.open_time}
            closeTime={station.close_time}
            numModules={station.numModules}
            isStationGroup={group?.isStationGroup}
            stations={group?.stations}
            onPress={onPress}
          />
        );
      })}
    </MapMarkers>
  );
}

function markerTypeOf(station: LocatedStation) {
  if ('stations' in station) return inferDualSystemType(station.stations);
  const { name, systemName, hardware_type_name, system_gid } = station;
  return inferMarkerType(name, systemName, hardware_type_name, system_gid);
}
