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
import { PositionMarker, RouteOnMap } from './RouteOnMap';
import { RoutePanel } from './RoutePanel';
import { calculateMapRegion, drawnRoutes } from './routes';

type TopHardwareDetailsMapProps = {
  /** Where the station stands at which the rental started, and the rental's own start; 0 for none. */
  latitude: number;
  longitude: number;
  rentalLatitude: number;
  rentalLongitude: number;
  productName: string;
  hardwareNumber: number | string;
  /** Lies behind the name and the number. */
  logo?: number;
  routeData?: readonly RentalRoute[] | RentalRoute | null;
  isLoading?: boolean;
};

/** A rental's unit over the map of where it has been; the map can fill the screen. */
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
  const place = {
    latitude: rentalLatitude || latitude,
    longitude: rentalLongitude || longitude,
  };
  const [firstPlace] = useState(place);

  const routes = drawnRoutes(routeData);
  const region = calculateMapRegion(routes.flatMap(({ coordinates }) => coordinates));
  const map = (
    <MapView
      style={styles.map}
      initialRegion={region ?? { ...firstPlace, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
      region={region}
    >
      {hasPlace(place) && (
        <PositionMarker place={place} name={productName} number={hardwareNumber} />
      )}
      {routes.map(route => (
        <RouteOnMap key={route.id} route={route} />
      ))}
    </MapView>
  );

  return (
    <View style={styles.band}>
      {isLoading ? (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.teal} />
        </View>
      ) : (
        // Without any place there is only the sea to see.
        !isExpanded && (region || hasPlace(firstPlace)) && map
      )}

      <HardwareBadge productName={productName} hardwareNumber={hardwareNumber || ''} logo={logo} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Expand map"
        hitSlop={8}
        style={styles.expand}
        onPress={() => setExpanded(true)}
      >
        <Icon name="expand" size={20} color={brand.ink} />
      </Pressable>

      <Modal
        visible={isExpanded}
        animationType="slide"
        statusBarTranslucent
        onRequestClose={() => setExpanded(false)}
      >
        <StatusBar hidden={isExpanded} animated hideTransitionAnimation="slide" />
        {map}
        <CloseMap label={t('close')} onPress={() => setExpanded(false)} />
        {routes.length > 0 && <RoutePanel routes={routes} />}
      </Modal>
    </View>
  );
}

function CloseMap({ label, onPress }: { label: string; onPress: () => void }) {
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

const hasPlace = ({ latitude, longitude }: MapPoint) => latitude !== 0 || longitude !== 0;

const styles = StyleSheet.create({
  band: { height: normalize(240), backgroundColor: brand.mint },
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
