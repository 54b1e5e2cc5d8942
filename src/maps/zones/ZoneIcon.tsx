import { Pressable, StyleSheet, View } from 'react-native';

import { ZoneSign } from './ZoneSign';
import { getZoneBgColor, getZoneSign } from './zoneStyles';

/** A zone's badge on the small map of `LocationCheckMap`, where zones cannot be pressed. */
export function ZoneIconComponent({ zoneType }: { zoneType?: string | null }) {
  return (
    <View style={[styles.badge, styles.small, { backgroundColor: getZoneBgColor(zoneType) }]}>
      <ZoneSign sign={getZoneSign(zoneType)} size={16} color="white" />
    </View>
  );
}

type ZoneIconProps = {
  zoneType?: string | null;
  size?: number;
  color?: string;
  onPress?: () => void;
};

/** A zone's badge on the full-screen map of `ServiceArea`. */
export function ZoneIcon({ zoneType = '', size = 24, color = 'white', onPress }: ZoneIconProps) {
  const side = size + 12;
  return (
    <Pressable
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.badge,
        styles.large,
        { width: side, height: side, backgroundColor: getZoneBgColor(zoneType) },
        pressed && styles.pressed,
      ]}
    >
      <ZoneSign sign={getZoneSign(zoneType)} size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', borderColor: 'white' },
  small: { width: 26, height: 26, borderRadius: 13, borderWidth: 1.5 },
  large: { borderRadius: 18, borderWidth: 2 },
  pressed: { opacity: 0.7 },
});
