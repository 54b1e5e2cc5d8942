import { Suspense } from 'react';
import { View } from 'react-native';

import { lazyComponent } from '@/shell/lazyComponent';

import { RiderDot } from './leaflet/RiderDot';
import type { MapViewProps } from './MapView.types';

export { MapMarker } from './leaflet/MapMarker';
export { MapCircle, MapLine, MapPolygon } from './leaflet/shapes';

const LeafletMap = lazyComponent(() => import('./leaflet/LeafletMap'));

export function MapView({ style, children, showsUserLocation, ...props }: MapViewProps) {
  return (
    <View style={[{ backgroundColor: '#F4F1EA' }, style]}>
      <Suspense>
        <LeafletMap {...props}>
          {children}
          {showsUserLocation && <RiderDot />}
        </LeafletMap>
      </Suspense>
    </View>
  );
}
