import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MapMarker } from '@/maps/map-view';

import type { StationIconProps } from './getStationIconProps';

type PinMarkerProps = {
  latitude: number;
  longitude: number;
  pin: StationIconProps;
  /** For screen readers, which do not read the badge. */
  label: string;
  badge: ReactNode;
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A pin with its tip on the position. */
export function PinMarker({
  latitude,
  longitude,
  pin: { imageSource, iconName },
  label,
  badge,
  zIndex,
  style,
  onPress,
}: PinMarkerProps) {
  // Android draws a marker only once, so it is redrawn when its image or its icon has loaded.
  const [loadedParts, setLoadedParts] = useState(0);
  const handlePartLoaded = () => setLoadedParts(count => count + 1);

  return (
    <MapMarker
      coordinate={{ latitude, longitude }}
      anchor="bottom"
      zIndex={zIndex}
      label={label}
      redrawKey={`${imageSource} ${iconName} ${label} ${loadedParts}`}
      onPress={onPress}
    >
      <View style={style}>
        <Image source={imageSource} style={styles.pin} fadeDuration={0} onLoad={handlePartLoaded} />
        {iconName && (
          <MaterialIcons
            name={iconName}
            color="white"
            size={18}
            style={styles.icon}
            // Called only after the icon font has loaded.
            onLayout={handlePartLoaded}
          />
        )}
        {badge}
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  pin: { width: 46, height: 40 },
  icon: { position: 'absolute', bottom: 14, alignSelf: 'center' },
});
