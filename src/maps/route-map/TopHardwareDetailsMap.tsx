import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import type { RentalRoute } from '@/services/records';
import { HardwareBadge, normalize } from '@/shell/components/HardwareBadge';
import { Icon, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { MapView, type MapPoint } from '../map-view';
import { RentalStartMarker, RouteOnMap } from './RouteOnMap';
import { RoutePanel } from './RoutePanel';
import { calculateMapRegion, routesToDraw } from './routes';

type TopHardwareDetailsMapProps = {
  /** Where the rental's start station is; 0 if unknown. */
  latitude: number;
  longitude: number;
  /** Where the rental itself started, which counts first; 0 if unknown. */
  rentalLatitude: number;
  rentalLongitude: number;
  productName: string;
  hardwareNumber: number | string;
  /** Lies behind the name and the number. */
  logo?: number;
  routeData?: readonly RentalRoute[] | RentalRoute | null;
  isLoading?: boolean;
};

/** The rented unit's name over a map of its routes. A button opens the map in full screen. */
export function TopHardwareDetailsMap({
  latitude,
  longitude,
  rentalLatitude,
  rentalLongitude,
  productName,
  hardwareNumber,
  logo,
  routeData,
  isLoading = false,
}: TopHardwareDetailsMapProps) {
  const { t } = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const startLocation = {
    latitude: rentalLatitude || latitude,
    longitude: rentalLongitude || longitude,
  };
  const [initialLocation] = useState(startLocation);

  const routes = routesToDraw(routeData);
  const routeRegion = calculateMapRegion(routes.flatMap(({ coordinates }) => coordinates));
  // Without a known location the map would only show the sea around 0°, 0°.
  const canShowMap = Boolean(routeRegion) || isKnown(initialLocation);
  const initialRegion = { ...initialLocation, latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
  const map = (
    <MapView style={styles.map} initialRegion={routeRegion ?? initialRegion} region={routeRegion}>
      {isKnown(startLocation) && (
        <RentalStartMarker location={startLocation} name={productName} number={hardwareNumber} />
      )}
      {routes.map(route => (
        <RouteOnMap key={route.id} route={route} />
      ))}
    </MapView>
  );

  return (
    <View style={styles.band}>
      {isLoading && (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.teal} />
        </View>
      )}
      {!isLoading && !isExpanded && canShowMap && map}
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

      <Modal
        visible={isExpanded}
        animationType="slide"
        statusBarTranslucent
        onRequestClose={() => setExpanded(false)}
      >
        <StatusBar hidden={isExpanded} animated hideTransitionAnimation="slide" />
        {map}
        <CloseButton label={t('close')} onPress={() => setExpanded(false)} />
        {routes.length > 0 && <RoutePanel routes={routes} />}
      </Modal>
    </View>
  );
}

function CloseButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.close, { top: top + 10 }]}
      onPress={onPress}
    >
      <Icon name="close" size={26} color="white" />
    </Pressable>
  );
}

const isKnown = ({ latitude, longitude }: MapPoint) => latitude !== 0 || longitude !== 0;

const styles = StyleSheet.create({
  band: { height: normalize(240), backgroundColor: brand.paleTeal },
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
