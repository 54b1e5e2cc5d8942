import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { MapMarker } from '@/maps/map-view';
import type { LegacyId } from '@/services/records';
import { baseUserUrl } from '@/services/rest/restB';

type SystemMarkerProps = {
  latitude: number;
  longitude: number;
  systemId: LegacyId;
  systemName: string;
  onPress?: (systemId: LegacyId) => void;
};

/** A whole system, shown by its logo. */
export function SystemMarkerV2({
  latitude,
  longitude,
  systemId,
  systemName,
  onPress,
}: SystemMarkerProps) {
  const [isLogoLoaded, setLogoLoaded] = useState(false);
  return (
    <MapMarker
      coordinate={{ latitude, longitude }}
      label={systemName}
      redrawKey={String(isLogoLoaded)}
      onPress={onPress && (() => onPress(systemId))}
    >
      <View style={styles.circle}>
        <Image
          source={{ uri: `${baseUserUrl}/system/icon/${encodeURIComponent(systemId)}/logo.png` }}
          style={styles.logo}
          resizeMode="contain"
          fadeDuration={0}
          onLoad={() => setLogoLoaded(true)}
        />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'white',
  },
  logo: { width: 32, height: 32, borderRadius: 16 },
});
