import { useRef, useState } from 'react';
import { Button, Text, View } from 'react-native';

import { MapCircle, MapMarker, MapPolygon, MapView, type MapHandle } from '@/maps/map-view';

const here = { latitude: 44.478847, longitude: -73.213612 };
const region = { ...here, latitudeDelta: 0.01, longitudeDelta: 0.005 };

export default function Map() {
  const map = useRef<MapHandle>(null);
  const [said, say] = useState('nothing');

  return (
    <View style={{ flex: 1 }}>
      <Text>{said}</Text>
      <Button
        title="Zoom"
        onPress={() =>
          map.current?.animateToRegion(
            { ...here, latitudeDelta: 0.001, longitudeDelta: 0.001 },
            500,
          )
        }
      />
      <MapView
        ref={map}
        style={{ flex: 1 }}
        initialRegion={region}
        showsScale
        showsUserLocation
        onPress={() => say('map')}
        onRegionChangeComplete={r => say(JSON.stringify(r))}
      >
        <MapPolygon
          coordinates={[
            here,
            { ...here, latitude: 44.48 },
            { latitude: 44.48, longitude: -73.212 },
          ]}
          strokeColor="#F57C00"
          strokeWidth={3}
          fillColor="#FF980026"
          dashes={[5, 5]}
          onPress={() => say('zone')}
        />
        <MapCircle
          center={here}
          radiusMetres={100}
          strokeColor="red"
          strokeWidth={1}
          fillColor="#ff000033"
        />
        <MapMarker coordinate={here} anchor="bottom" label="<b>Pin</b>" onPress={() => say('pin')}>
          <View style={{ width: 40, height: 46, backgroundColor: 'teal' }} />
        </MapMarker>
        <MapMarker
          coordinate={{ ...here, latitude: 44.477 }}
          label="<b>You</b>"
          description="<i>here</i>"
        >
          <View style={{ width: 20, height: 20, backgroundColor: 'blue' }} />
        </MapMarker>
      </MapView>
    </View>
  );
}
