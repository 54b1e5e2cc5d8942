import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { MapView, type MapHandle, type MapPoint } from '@/maps/map-view';
import { position } from '@/services/position';
import { Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { findNearest, squaredDegreesBetween } from './nearest';
import { regionOfPlaces } from './placesToDraw';
import { StationsOnMap } from './StationsOnMap';
import { useSystemPlaces } from './useSystemPlaces';
import { ZoneOnMap } from './ZoneOnMap';

type LocationCheckMapProps = {
  systemId: string;
  onExpandPress: () => void;
  userLatitude?: number | null;
  userLongitude?: number | null;
};

/** A map may report that it is ready before it has the size that `fitToPoints` needs. */
const FIT_DELAY_MS = 100;

/** Shows riders where they stand and the nearest station to bring the hardware to. */
export function LocationCheckMap({
  systemId,
  onExpandPress,
  userLatitude,
  userLongitude,
}: LocationCheckMapProps) {
  const { zones, stations, isLoading } = useSystemPlaces(systemId);
  const map = useRef<MapHandle>(null);
  const [isMapReady, setMapReady] = useState(false);
  // While places load again, the map is unmounted: the next one is not ready at first.
  if (isLoading && isMapReady) setMapReady(false);

  const [riderPosition, setRiderPosition] = useState<MapPoint | undefined>(
    userLatitude != null && userLongitude != null
      ? { latitude: userLatitude, longitude: userLongitude }
      : undefined,
  );
  useEffect(() => {
    async function locateRider() {
      if (await position.isAllowed()) setRiderPosition(await position.current());
    }
    locateRider().catch(() => {});
  }, []);

  const nearestStation =
    riderPosition && findNearest(riderPosition, stations, squaredDegreesBetween)?.place;
  useEffect(() => {
    if (!isMapReady || !riderPosition || !nearestStation) return;
    const timer = setTimeout(
      () => map.current?.fitToPoints([riderPosition, nearestStation], 40),
      FIT_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [isMapReady, riderPosition, nearestStation]);

  if (isLoading) {
    return (
      <View style={[styles.frame, styles.loading]}>
        <Spinner size="small" color={brand.teal} />
      </View>
    );
  }
  const initialRegion = riderPosition
    ? { ...riderPosition, latitudeDelta: 0.005, longitudeDelta: 0.009 }
    : regionOfPlaces(zones, stations);
  return (
    <View style={styles.frame}>
      <MapView
        ref={map}
        style={styles.map}
        isStatic
        showsUserLocation
        initialRegion={initialRegion}
        onReady={() => setMapReady(true)}
      >
        {zones.map(zone => (
          <ZoneOnMap key={zone.id} zone={zone} />
        ))}
        <StationsOnMap stations={stations} />
      </MapView>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Expand map"
        hitSlop={8}
        onPress={onExpandPress}
        style={styles.expand}
      >
        <Svg width={17} height={17} viewBox="0 0 17 17" fill="none">
          <Path
            d="M1 5.500V1h4.500M11.500 1H16v4.500M16 11.500V16h-4.500M5.500 16H1v-4.500"
            stroke="#242424"
            strokeWidth={2}
          />
        </Svg>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', height: 300, borderRadius: 8, overflow: 'hidden' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: brand.paleGray },
  map: { flex: 1 },
  expand: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
