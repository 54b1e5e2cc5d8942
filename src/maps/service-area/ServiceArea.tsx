import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { MapView, type MapHandle, type MapPoint, type Region } from '@/maps/map-view';
import { getPolygonBounds } from '@/maps/zones';
import { Analytics, failureDetails } from '@/services/analytics';
import { position } from '@/services/position';
import { withTimeout } from '@/services/withTimeout';
import { RoundBackButton } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { Button, Icon, Spinner } from '@/theme';

import { BottomHeaderNoButton } from './BottomHeaderNoButton';
import { getIconSizeForRegion } from './getIconSizeForRegion';
import { findNearest, milesBetween } from './nearest';
import { regionOfPlaces } from './placesToDraw';
import { StationsOnMap } from './StationsOnMap';
import { useSystemPlaces } from './useSystemPlaces';
import { ZoneOnMap } from './ZoneOnMap';

const { width, height } = Dimensions.get('window');
const INITIAL_LATITUDE_DELTA = 0.005;
const INITIAL_LONGITUDE_DELTA = INITIAL_LATITUDE_DELTA * (width / height);
const MAP_ANIMATION_MS = 1_000;

/** A scale of 1 shows as much of the map as when it opens, 1/2 shows half as much. */
const regionAtScale = ({ latitude, longitude }: MapPoint, scale: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: INITIAL_LATITUDE_DELTA * scale,
  longitudeDelta: INITIAL_LONGITUDE_DELTA * scale,
});

async function locateRider() {
  return (await position.askPermission()) ? withTimeout(position.current()) : undefined;
}

const trackLocationError = (error: unknown) =>
  void Analytics.track('Service Area Location Error', failureDetails(error));

/** A full-screen map of where a system's units may be ridden, parked and returned. */
export function ServiceArea({ system_id, onClose }: { system_id: string; onClose: () => void }) {
  const { t } = useAppTranslation();
  const { zones, stations, isLoading } = useSystemPlaces(system_id);
  const map = useRef<MapHandle>(null);
  const [riderPosition, setRiderPosition] = useState<MapPoint>();
  const [region, setRegion] = useState<Region>();
  const nearest = riderPosition && findNearest(riderPosition, stations, milesBetween);

  useEffect(() => {
    locateRider().then(setRiderPosition, () => {});
  }, []);

  useFocusEffect(
    useCallback(
      () =>
        onHardwareBack(() => {
          onClose();
          return true;
        }),
      [onClose],
    ),
  );

  const moveMapTo = (target: Region | undefined) =>
    target && map.current?.animateToRegion(target, MAP_ANIMATION_MS);

  const showStation = (station: MapPoint) => moveMapTo(regionAtScale(station, 1 / 3));

  async function centerOnUserLocation() {
    const located = riderPosition ?? (await locateRider().catch(trackLocationError));
    if (!located) return;
    setRiderPosition(located);
    moveMapTo(regionAtScale(located, 1 / 2));
  }

  if (isLoading) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <RoundBackButton onPress={onClose} />
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <RoundBackButton onPress={onClose} />
      <MapView
        ref={map}
        style={styles.map}
        initialRegion={
          riderPosition ? regionAtScale(riderPosition, 1) : regionOfPlaces(zones, stations)
        }
        showsUserLocation
        showsCompass
        showsScale
        onRegionChangeComplete={setRegion}
      >
        {zones.map(zone => (
          <ZoneOnMap
            key={zone.id}
            zone={zone}
            iconSize={getIconSizeForRegion(region)}
            onPress={() => moveMapTo(getPolygonBounds(zone.coordinates))}
          />
        ))}
        <StationsOnMap stations={stations} onPress={showStation} />
      </MapView>

      <Button aria-label="My location" onPress={centerOnUserLocation} style={styles.myLocation}>
        <Icon name="navigate" color="white" size={24} />
      </Button>
      {nearest && (
        <Button
          fontSize={16}
          fontWeight={700}
          onPress={() => showStation(nearest.place)}
          style={styles.nearest}
        >
          {`Nearest station: ${(Math.round(nearest.distance * 10) / 10).toFixed(1)} mi`}
        </Button>
      )}
      <View style={styles.header}>
        <BottomHeaderNoButton headerText={t('servicearea')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: 'white' },
  loading: { alignItems: 'center', justifyContent: 'center' },
  map: { flex: 1 },
  myLocation: {
    position: 'absolute',
    right: 16,
    bottom: 150,
    width: 50,
    height: 50,
    padding: 0,
    borderRadius: 25,
    borderColor: 'white',
  },
  nearest: { position: 'absolute', left: 16, right: 16, bottom: 88, borderRadius: 24 },
  // Starts near the lower edge of the screen, so that only the top of the header is seen.
  header: { position: 'absolute', top: '93%', width: '100%', height: '100%' },
});
