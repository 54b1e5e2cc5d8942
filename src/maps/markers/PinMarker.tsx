import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MapMarker } from '@/maps/map-view';

import type { StationIconProps } from './getStationIconProps';

type PinMarkerProps = {
  latitude: number;
  longitude: number;
  pin: StationIconProps;
  /** Says all that the badge shows. */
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
  // Phones draw a marker once, as a picture. It must not be taken before its parts are there.
  const [partsShown, setPartsShown] = useState(0);
  const countPart = () => setPartsShown(count => count + 1);

  return (
    <MapMarker
      coordinate={{ latitude, longitude }}
      anchor="bottom"
      zIndex={zIndex}
      label={label}
      drawing={`${imageSource} ${iconName} ${label} ${partsShown}`}
      onPress={onPress}
    >
      <View style={style}>
        <Image source={imageSource} style={styles.pin} fadeDuration={0} onLoad={countPart} />
        {iconName && (
          <MaterialIcons
            name={iconName}
            color="white"
            size={18}
            style={styles.icon}
            // There is nothing to lay out until the icons' font has loaded.
            onLayout={countPart}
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
