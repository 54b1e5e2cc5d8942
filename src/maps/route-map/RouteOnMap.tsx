import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Text } from '@/theme';

import { MapLine, MapMarker } from '../map-view';
import type { DrawnRoute } from './routes';

export function RouteOnMap({ route }: { route: DrawnRoute }) {
  const { tc } = useAppTranslation();
  const { coordinates, color, displayName: name } = route;
  // The newest point comes first.
  const end = coordinates[0];
  const start = coordinates.at(-1);

  return (
    <>
      <MapLine coordinates={coordinates} color={color} width={4} />
      {start && (
        <MapMarker
          coordinate={start}
          label={tc('topHardwareMap.routeStart', { name })}
          description=""
        >
          <RouteEndpoint letter="A" color={color} />
        </MapMarker>
      )}
      {end && (
        <MapMarker coordinate={end} label={tc('topHardwareMap.routeEnd', { name })} description="">
          <RouteEndpoint letter="B" color={color} />
        </MapMarker>
      )}
    </>
  );
}

function RouteEndpoint({ letter, color }: { letter: string; color: DrawnRoute['color'] }) {
  return (
    <View style={[styles.endpoint, { backgroundColor: color }]}>
      <Text color="white" fontWeight={700} fontSize={12} lineHeight={16} allowFontScaling={false}>
        {letter}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  endpoint: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: 12,
  },
});
