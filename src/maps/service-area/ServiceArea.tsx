import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { MapView, type MapHandle, type MapPoint, type Region } from '@/maps/map-view';
import { getPolygonBounds } from '@/maps/zones';
import { Analytics, failureDetails } from '@/services/analytics';
import { inTime } from '@/services/inTime';
import { position } from '@/services/position';
import { RoundBackButton } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { Button, Icon, Spinner } from '@/theme';

import { BottomHeaderNoButton } from './BottomHeaderNoButton';
import { getIconSizeForRegion } from './getIconSizeForRegion';
import { milesBetween, nearestTo } from './nearest';
import { regionOfPlaces } from './placesToDraw';
import { StationsOnMap } from './StationsOnMap';
import { useSystemPlaces } from './useSystemPlaces';
import { ZoneOnMap } from './ZoneOnMap';

const { width, height } = Dimensions.get('window');
const LATITUDE_SPAN = 0.005;
const LONGITUDE_SPAN = LATITUDE_SPAN * (width / height);
const FLIGHT_MS = 1_000;

/** `share` of the span that the map opens with. */
const closeUp = ({ latitude, longitude }: MapPoint, share: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: LATITUDE_SPAN * share,
  longitudeDelta: LONGITUDE_SPAN * share,
});

/** Nowhere without the rider's permission. */
async function findRider() {
  return (await position.askPermission()) ? inTime(position.current()) : undefined;
}

/** Where a system's hardware may be ridden, parked and returned; fills the screen. */
export function ServiceArea({ system_id, onClose }: { system_id: string; onClose: () => void }) {
  const { t } = useAppTranslation();
  const { zones, stations, isLoading } = useSystemPlaces(system_id);
  const map = useRef<MapHandle>(null);
  const [rider, setRider] = useState<MapPoint>();
  const [region, setRegion] = useState<Region>();
  const nearest = rider && nearestTo(rider, stations, milesBetween);

  useEffect(() => {
    findRider().then(setRider, () => {});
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

  const moveTo = (target: Region | undefined) =>
    target && map.current?.animateToRegion(target, FLIGHT_MS);

  async function centerOnUserLocation() {
    try {
      const place = rider ?? (await findRider());
      if (!place) return;
      setRider(place);
      moveTo(closeUp(place, 1 / 2));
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
        initialRegion={rider ? closeUp(rider, 1) : regionOfPlaces(zones, stations)}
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
            onPress={() => moveTo(getPolygonBounds(zone.coordinates))}
          />
        ))}
        <StationsOnMap stations={stations} onPress={station => moveTo(closeUp(station, 1 / 3))} />
      </MapView>

      <Button aria-label="My location" onPress={centerOnUserLocation} style={styles.myLocation}>
        <Icon name="navigate" color="white" size={24} />
      </Button>
      {nearest && (
        <Button
          fontSize={16}
          fontWeight={700}
          onPress={() => moveTo(closeUp(nearest.place, 1 / 3))}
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
  // The band is higher than the part of it that shows.
  header: { position: 'absolute', top: '93%', width: '100%', height: '100%' },
});
