import { Platform, StyleSheet, View } from 'react-native';

import { MapMarker, type MapPoint } from '@/maps/map-view';
import { Icon } from '@/theme';

type RiderMarkerProps = { position: MapPoint; latitudeDelta?: number };

/** Grows as the map zooms out: on a map of the whole country a small pin is lost among the stations. */
export function RiderMarker({ position, latitudeDelta = 0 }: RiderMarkerProps) {
  const size = Math.min(Math.max(latitudeDelta * 60, 32), 60);
  return (
    <MapMarker
      // Remounts on iOS, where react-native-maps 1.29 lets a marker grow but not shrink:
      // https://github.com/react-native-maps/react-native-maps/issues/5965
      key={Platform.OS === 'ios' ? size : undefined}
      coordinate={position}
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
});
