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

import { FreeUnits } from './FreeUnits';
import { NearbyButton } from './NearbyButton';
import { formatOperatingHours } from './operatingHours';
import { closeUp, hasPlace, INITIAL_DELTAS } from './places';
import { StationMarkers } from './StationMarkers';
import { useAskedRegion } from './useAskedRegion';
import { useRentalPlace } from './useRentalPlace';
import { Zones } from './Zones';

const STATION_SHEET_HEIGHT = Math.round(Dimensions.get('window').height * 0.55);
const FLIGHT_MS = 1_000;
/** Farther out there would be more free units than anybody can tell apart. */
const FREE_UNITS_MAX_DELTA = 0.06;

export function HomeScreen() {
  const { user } = useAuth();
  const { data, isFetching } = useStations(user.phone, user.userToken);
  const stations = data?.message ?? [];
  const rentalPlace = useRentalPlace();

  const map = useRef<MapHandle>(null);
  const [isMapReady, setMapReady] = useState(false);
  const [opening, setOpening] = useState<Region>();
  const [shown, setShown] = useState<Region>();
  const [rider, setRider] = useState<MapPoint>();
  const [selected, setSelected] = useState<SelectedStation>();
  const closeSheet = () => setSelected(undefined);
  const closeView = shown && shown.latitudeDelta <= FREE_UNITS_MAX_DELTA ? shown : undefined;
  const askedRegion = useAskedRegion(closeView);

  function openAt({ latitude, longitude }: MapPoint) {
    const region = { latitude, longitude, ...INITIAL_DELTAS };
    setOpening(region);
    setShown(region);
  }

  // Until the phone says where the rider is: where the server last knew them, or at any station.
  // A map that flies to a rental is not called back.
  const { latitude, longitude } = user.metadata;
  const known = [{ lat: latitude, long: longitude }, ...stations].find(hasPlace);
  if (!opening && !rentalPlace && known) openAt({ latitude: known.lat, longitude: known.long });

  const handleFound = useEffectEvent((place: MapPoint) => {
    setRider(place);
    if (!rentalPlace) openAt(place);
  });
  useEffect(() => {
    async function findRider() {
      if (await position.askPermission()) handleFound(await position.current());
    }
    findRider().catch(() => {});
  }, []);

  useEffect(() => {
    if (!isMapReady || !rentalPlace) return;
    map.current?.animateToRegion(closeUp(rentalPlace, 0.005), FLIGHT_MS);
  }, [isMapReady, rentalPlace]);

  return (
    <View style={styles.screen}>
      <MapView
        ref={map}
        style={styles.screen}
        region={opening}
        onReady={() => setMapReady(true)}
        onRegionChangeComplete={setShown}
        onPress={closeSheet}
      >
        <Zones stations={stations} />
        {closeView && askedRegion && <FreeUnits asked={askedRegion} shown={closeView} />}
        {shown && <StationMarkers stations={stations} region={shown} onPress={setSelected} />}
        {rider && <RiderMarker place={rider} zoom={(shown ?? INITIAL_DELTAS).latitudeDelta} />}
      </MapView>

      <NearbyButton
        onFound={place => {
          setRider(place);
          map.current?.animateToRegion(closeUp(place, 0.01), FLIGHT_MS);
        }}
      />
      {isFetching && (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.navy} />
        </View>
      )}

      <StableBottomSheet
        isOpen={Boolean(selected)}
        onClose={closeSheet}
        sheetHeight={STATION_SHEET_HEIGHT}
      >
        {selected && (
          <StationHardwareSheet
            stationIds={(selected.stations ?? [selected]).flatMap(({ gid }) => gid || [])}
            locationName={selected.name}
            systemName={selected.systemName}
            operatingHours={formatOperatingHours(selected.open_time, selected.close_time)}
            onClose={closeSheet}
          />
        )}
      </StableBottomSheet>
    </View>
  );
}

/** Large on a map of the whole country, where it would be lost among the stations. */
function RiderMarker({ place, zoom }: { place: MapPoint; zoom: number }) {
  const size = Math.min(Math.max(zoom * 60, 32), 60);
  return (
    <MapMarker
      // An iPhone's marker never gets smaller again.
      key={Platform.OS === 'ios' ? size : undefined}
      coordinate={place}
      drawing={size}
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
  // Otherwise the markers below would be seen through it.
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
