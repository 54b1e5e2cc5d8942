import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';

import { MapMarker, MapView, type MapHandle, type MapPoint, type Region } from '@/maps/map-view';
import type { SelectedStation } from '@/maps/markers';
import { StationHardwareSheet } from '@/maps/station-sheet';
import { useStations } from '@/maps/useStations';
import { useAuth } from '@/services/auth';
import { position } from '@/services/position';
import { StableBottomSheet } from '@/shell/components/StableBottomSheet';
import { Icon, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { hasNonZeroCoordinates, INITIAL_DELTAS, regionAround } from './coordinates';
import { FreeUnitMarkers } from './FreeUnitMarkers';
import { NearbyButton } from './NearbyButton';
import { formatOperatingHours } from './operatingHours';
import { StationMarkers } from './StationMarkers';
import { useInitialRentalLocation } from './useInitialRentalLocation';
import { useThrottledRegion } from './useThrottledRegion';
import { ZonePolygons } from './ZonePolygons';

const STATION_SHEET_HEIGHT = Math.round(Dimensions.get('window').height * 0.55);
const MAP_ANIMATION_MS = 1_000;
/** Zoomed out farther than this, the map would show more free units than riders can tell apart. */
const FREE_UNITS_MAX_DELTA = 0.06;

/** The map tab: stations, free units, zones and the rider. */
export function HomeScreen() {
  const { user } = useAuth();
  const { data, isFetching } = useStations(user.phone, user.userToken);
  const stations = data?.message ?? [];
  const rentalLocation = useInitialRentalLocation();

  const map = useRef<MapHandle>(null);
  const [isMapReady, setMapReady] = useState(false);
  /** Where the app has moved the map. Riders may have moved it elsewhere since. */
  const [targetRegion, setTargetRegion] = useState<Region>();
  const [visibleRegion, setVisibleRegion] = useState<Region>();
  const [riderLocation, setRiderLocation] = useState<MapPoint>();
  const [selectedStation, setSelectedStation] = useState<SelectedStation>();
  const closeSheet = () => setSelectedStation(undefined);
  const isZoomedIn = visibleRegion && visibleRegion.latitudeDelta <= FREE_UNITS_MAX_DELTA;
  const fetchedRegion = useThrottledRegion(isZoomedIn ? visibleRegion : undefined);

  function moveMapTo({ latitude, longitude }: MapPoint) {
    const region = { latitude, longitude, ...INITIAL_DELTAS };
    setTargetRegion(region);
    setVisibleRegion(region);
  }

  // Until the phone has located the rider, the map shows their last position on the server, or any station.
  const lastPosition = { lat: user.metadata.latitude, long: user.metadata.longitude };
  const fallback = [lastPosition, ...stations].find(hasNonZeroCoordinates);
  if (!targetRegion && !rentalLocation && fallback) {
    moveMapTo({ latitude: fallback.lat, longitude: fallback.long });
  }

  const handleRiderLocated = useEffectEvent((location: MapPoint) => {
    setRiderLocation(location);
    // With an active rental, the map shows the rental instead.
    if (!rentalLocation) moveMapTo(location);
  });
  useEffect(() => {
    async function locateRider() {
      if (await position.askPermission()) handleRiderLocated(await position.current());
    }
    locateRider().catch(() => {});
  }, []);

  useEffect(() => {
    if (!isMapReady || !rentalLocation) return;
    map.current?.animateToRegion(regionAround(rentalLocation, 0.005), MAP_ANIMATION_MS);
  }, [isMapReady, rentalLocation]);

  return (
    <View style={styles.screen}>
      <MapView
        ref={map}
        style={styles.screen}
        region={targetRegion}
        onReady={() => setMapReady(true)}
        onRegionChangeComplete={setVisibleRegion}
        onPress={closeSheet}
      >
        <ZonePolygons stations={stations} />
        {isZoomedIn && fetchedRegion && (
          <FreeUnitMarkers fetchedRegion={fetchedRegion} visibleRegion={visibleRegion} />
        )}
        {visibleRegion && (
          <StationMarkers stations={stations} region={visibleRegion} onPress={setSelectedStation} />
        )}
        {riderLocation && (
          <RiderMarker
            location={riderLocation}
            latitudeDelta={(visibleRegion ?? INITIAL_DELTAS).latitudeDelta}
          />
        )}
      </MapView>

      <NearbyButton
        onLocated={location => {
          setRiderLocation(location);
          map.current?.animateToRegion(regionAround(location, 0.01), MAP_ANIMATION_MS);
        }}
      />
      {isFetching && (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.navy} />
        </View>
      )}

      <StableBottomSheet
        isOpen={Boolean(selectedStation)}
        onClose={closeSheet}
        sheetHeight={STATION_SHEET_HEIGHT}
      >
        {selectedStation && <StationSheetContent station={selectedStation} onClose={closeSheet} />}
      </StableBottomSheet>
    </View>
  );
}

type StationSheetContentProps = { station: SelectedStation; onClose: () => void };

function StationSheetContent({ station, onClose }: StationSheetContentProps) {
  const stations = station.stations ?? [station];
  return (
    <StationHardwareSheet
      stationIds={stations.flatMap(({ gid }) => gid || [])}
      locationName={station.name}
      systemName={station.systemName}
      operatingHours={formatOperatingHours(station.open_time, station.close_time)}
      onClose={onClose}
    />
  );
}

/** Grows as the map zooms out: on a map of the whole country a small pin is lost among the stations. */
function RiderMarker({ location, latitudeDelta }: { location: MapPoint; latitudeDelta: number }) {
  const size = Math.min(Math.max(latitudeDelta * 60, 32), 60);
  return (
    <MapMarker
      // Remounts on iOS, where react-native-maps 1.29 lets a marker grow but not shrink:
      // https://github.com/react-native-maps/react-native-maps/issues/5965
      key={Platform.OS === 'ios' ? size : undefined}
      coordinate={location}
      redrawKey={size}
      zIndex={2}
      label="Your Location"
      description="You are here"
    >
      <View style={styles.pinHole} />
      <Icon name="location" color="#2563EB" size={size} />
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Fills the icon's hole, through which markers underneath would show.
  pinHole: {
    position: 'absolute',
    top: '22%',
    left: '34%',
    width: '32%',
    height: '32%',
    borderRadius: 99,
    backgroundColor: 'white',
  },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
