import { StyleSheet, View } from 'react-native';

import { MapMarker, MapPolygon } from '@/maps/map-view';
import { findValidIconPlacement, getZoneColor, ZoneIcon, ZoneIconComponent } from '@/maps/zones';
import { Text } from '@/theme';

import type { DrawnZone } from './placesToDraw';

type ZoneOnMapProps = {
  zone: DrawnZone;
  /** Draws the zone with a large badge of this size; without it, with a small badge and a thin outline. */
  iconSize?: number;
  onPress?: () => void;
};

const DASHES: [number, number] = [5, 5];

/** A zone with its badge and name. */
export function ZoneOnMap({ zone, iconSize, onPress }: ZoneOnMapProps) {
  const { name, zoneType, coordinates } = zone;
  const { stroke, fill } = getZoneColor(zoneType);
  return (
    <>
      <MapPolygon
        coordinates={coordinates}
        strokeColor={stroke}
        strokeWidth={iconSize ? 3 : 2}
        fillColor={fill}
        dashes={DASHES}
        onPress={onPress}
      />
      <MapMarker
        coordinate={findValidIconPlacement(coordinates)}
        zIndex={10}
        label={name ?? 'Zone'}
        redrawKey={iconSize}
        onPress={onPress}
      >
        <View style={styles.badge}>
          {iconSize ? (
            <ZoneIcon zoneType={zoneType} size={iconSize} />
          ) : (
            <ZoneIconComponent zoneType={zoneType} />
          )}
          {name && (
            <Text style={[styles.name, iconSize ? styles.large : styles.small]}>{name}</Text>
          )}
        </View>
      </MapMarker>
    </>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', gap: 2 },
  name: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    fontFamily: 'MontserratBold',
    color: 'white',
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    overflow: 'hidden',
  },
  small: { maxWidth: 100, borderRadius: 3, fontSize: 8, lineHeight: 11 },
  large: { maxWidth: 120, borderRadius: 4, fontSize: 10, lineHeight: 14 },
});
