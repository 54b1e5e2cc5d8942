import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import type { RentalRoute } from '@/services/records';
import { HardwareBadge, normalize } from '@/shell/components/HardwareBadge';
import { Icon, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { MapMarker, MapView, type MapPoint } from '../map-view';
import { RouteOnMap } from './RouteOnMap';
import { RoutePanel } from './RoutePanel';
import { calculateMapRegion, routesToDraw, type DrawnRoute } from './routes';

type TopHardwareDetailsMapProps = {
  /** Where the rental started. Unknown coordinates are 0. */
  rentalLatitude: number;
  rentalLongitude: number;
  /** Where the start station is. This replaces the rental's coordinates where they are unknown. */
  latitude: number;
  longitude: number;
  productName: string;
  hardwareNumber: number | string;
  /** Lies behind the name and the number. */
  logo?: number;
  routeData?: readonly RentalRoute[] | RentalRoute | null;
  isLoading?: boolean;
};

/** The rented unit's name over a map of its routes. A button opens the map in full screen. */
export function TopHardwareDetailsMap({
  rentalLatitude,
  rentalLongitude,
  latitude,
  longitude,
  productName,
  hardwareNumber,
  logo,
  routeData,
  isLoading = false,
}: TopHardwareDetailsMapProps) {
  const { tc } = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // `|| 0`: the server may send an empty text instead of a coordinate.
  const start = {
    latitude: rentalLatitude || latitude || 0,
    longitude: rentalLongitude || longitude || 0,
  };

  const routes = routesToDraw(routeData);
  const routeRegion = calculateMapRegion(routes.flatMap(({ coordinates }) => coordinates));
  const initialRegion = { ...start, latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
  const map = (
    <MapView style={styles.map} initialRegion={routeRegion ?? initialRegion} region={routeRegion}>
      {isKnown(start) && (
        <MapMarker
          coordinate={start}
          anchor="bottom"
          label={productName || tc('topHardwareMap.currentLocation')}
          description={tc('topHardwareMap.hardwareNumber', { number: hardwareNumber })}
        >
          <Icon name="location" color={brand.navy} size={40} />
        </MapMarker>
      )}
      {routes.map(route => (
        <RouteOnMap key={route.id} route={route} />
      ))}
    </MapView>
  );
  // Without a place, the map would only show the sea around 0°, 0°.
  const hasPlaceToShow = routeRegion !== undefined || isKnown(start);

  return (
    <View style={styles.band}>
      {isLoading && (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.teal} />
        </View>
      )}
      {!isLoading && !isExpanded && hasPlaceToShow && map}
      <HardwareBadge productName={productName} hardwareNumber={hardwareNumber || ''} logo={logo} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Expand map"
        hitSlop={8}
        style={styles.expand}
        onPress={() => setExpanded(true)}
      >
        <Icon name="expand" size={20} color={brand.text} />
      </Pressable>
      <FullScreenMap
        isOpen={isExpanded}
        onClose={() => setExpanded(false)}
        map={map}
        routes={routes}
      />
    </View>
  );
}

type FullScreenMapProps = {
  isOpen: boolean;
  onClose: () => void;
  map: ReactNode;
  routes: readonly DrawnRoute[];
};

function FullScreenMap({ isOpen, onClose, map, routes }: FullScreenMapProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Modal visible={isOpen} animationType="slide" statusBarTranslucent onRequestClose={onClose}>
      <StatusBar hidden={isOpen} animated hideTransitionAnimation="slide" />
      {map}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        style={[styles.close, { top: top + 10 }]}
        onPress={onClose}
      >
        <Icon name="close" size={26} color="white" />
      </Pressable>
      {routes.length > 0 && <RoutePanel routes={routes} />}
    </Modal>
  );
}

const isKnown = ({ latitude, longitude }: MapPoint) => latitude !== 0 || longitude !== 0;

const styles = StyleSheet.create({
  // The scaled height alone would fill the screen of a tablet that is held sideways.
  band: { height: normalize(240), maxHeight: '50%', backgroundColor: brand.paleTeal },
  map: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  expand: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  close: {
    position: 'absolute',
    right: 16,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
