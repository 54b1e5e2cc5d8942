import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { MapView } from '@/maps/map-view';
import type { SelectedStation } from '@/maps/markers';
import { StationHardwareSheet } from '@/maps/station-sheet';
import { useStations } from '@/maps/useStations';
import { useAuth } from '@/services/auth';
import { StableBottomSheet } from '@/shell/components/StableBottomSheet';
import { Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { FreeUnitMarkers } from './FreeUnitMarkers';
import { NearbyButton } from './NearbyButton';
import { formatOperatingHours } from './operatingHours';
import { RiderMarker } from './RiderMarker';
import { StationMarkers } from './StationMarkers';
import { useMapRegion } from './useMapRegion';
import { ZonePolygons } from './ZonePolygons';

const STATION_SHEET_HEIGHT = Math.round(Dimensions.get('window').height * 0.55);

/** The map tab: stations, free units, zones and the rider. */
export function HomeScreen() {
  const { user } = useAuth();
  const { data, isFetching } = useStations(user.phone, user.userToken);
  // `||` instead of `??`: the server may send an empty text for an empty list.
  const stations = data?.message || [];
  const { mapProps, visibleRegion, riderPosition, flyToRider } = useMapRegion(stations);
  const [sheetStation, setSheetStation] = useState<SelectedStation>();
  const closeSheet = () => setSheetStation(undefined);

  return (
    <View style={styles.screen}>
      <MapView {...mapProps} style={styles.screen} onPress={closeSheet}>
        <ZonePolygons stations={stations} />
        {visibleRegion && <FreeUnitMarkers region={visibleRegion} />}
        {visibleRegion && (
          <StationMarkers stations={stations} region={visibleRegion} onPress={setSheetStation} />
        )}
        {riderPosition && (
          <RiderMarker position={riderPosition} latitudeDelta={visibleRegion?.latitudeDelta} />
        )}
      </MapView>

      <NearbyButton onLocated={flyToRider} />
      {isFetching && (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.navy} />
        </View>
      )}

      <StableBottomSheet
        isOpen={Boolean(sheetStation)}
        onClose={closeSheet}
        sheetHeight={STATION_SHEET_HEIGHT}
      >
        {sheetStation && (
          <StationHardwareSheet
            stationIds={(sheetStation.stations ?? [sheetStation]).flatMap(({ gid }) => gid || [])}
            locationName={sheetStation.name}
            systemName={sheetStation.systemName}
            operatingHours={formatOperatingHours(sheetStation.open_time, sheetStation.close_time)}
            onClose={closeSheet}
          />
        )}
      </StableBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
