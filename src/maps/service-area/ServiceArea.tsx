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
import { milesBetween, findNearest } from './nearest';
import { regionOfPlaces } from './placesToDraw';
import { StationsOnMap } from './StationsOnMap';
import { useSystemPlaces } from './useSystemPlaces';
import { ZoneOnMap } from './ZoneOnMap';

const { width, height } = Dimensions.get('window');
const INITIAL_LATITUDE_DELTA = 0.005;
const INITIAL_LONGITUDE_DELTA = INITIAL_LATITUDE_DELTA * (width / height);
const MAP_ANIMATION_MS = 1_000;

/** At scale 1 the map shows as much as when it opens, at 1/2 half of that. */
const regionAtScale = ({ latitude, longitude }: MapPoint, scale: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: INITIAL_LATITUDE_DELTA * scale,
  longitudeDelta: INITIAL_LONGITUDE_DELTA * scale,
});

/** Undefined if the rider does not permit it. */
async function locateRider() {
  return (await position.askPermission()) ? withTimeout(position.current()) : undefined;
}

/** Where a system's hardware may be ridden, parked and returned; fills the screen. */
export function ServiceArea({ system_id, onClose }: { system_id: string; onClose: () => void }) {
  const { t } = useAppTranslation();
  const { zones, stations, isLoading } = useSystemPlaces(system_id);
  const map = useRef<MapHandle>(null);
  const [riderLocation, setRiderLocation] = useState<MapPoint>();
  const [region, setRegion] = useState<Region>();
  const nearest = riderLocation && findNearest(riderLocation, stations, milesBetween);

  useEffect(() => {
    locateRider().then(setRiderLocation, () => {});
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

  async function centerOnUserLocation() {
    try {
      const location = riderLocation ?? (await locateRider());
      if (!location) return;
      setRiderLocation(location);
      moveMapTo(regionAtScale(location, 1 / 2));
    } catch (error) {
      void Analytics.track('Service Area Location Error', failureDetails(error));
    }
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
          riderLocation ? regionAtScale(riderLocation, 1) : regionOfPlaces(zones, stations)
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
        <StationsOnMap
          stations={stations}
          onPress={station => moveMapTo(regionAtScale(station, 1 / 3))}
        />
      </MapView>

      <Button aria-label="My location" onPress={centerOnUserLocation} style={styles.myLocation}>
        <Icon name="navigate" color="white" size={24} />
      </Button>
      {nearest && (
        <Button
          fontSize={16}
          fontWeight={700}
          onPress={() => moveMapTo(regionAtScale(nearest.place, 1 / 3))}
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
  // Only the top of the band is on the screen.
  header: { position: 'absolute', top: '93%', width: '100%', height: '100%' },
});
