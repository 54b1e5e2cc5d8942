import { useEffect, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import NativeMap, {
  Circle,
  Marker,
  Polygon,
  PROVIDER_GOOGLE,
  type MapMarker as NativeMarker,
} from 'react-native-maps';

import { settings } from '@/services/settings';

import type {
  MapCircleProps,
  MapMarkerProps,
  MapPolygonProps,
  MapViewProps,
} from './MapView.types';

const provider =
  Platform.OS === 'android' || settings.GOOGLE_MAPS_IOS_KEY ? PROVIDER_GOOGLE : undefined;

export function MapView({ ref, still, onReady, onPress, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
    fitToPoints: (points, edgePadding) =>
      map.current?.fitToCoordinates([...points], {
        edgePadding: {
          top: edgePadding,
          right: edgePadding,
          bottom: edgePadding,
          left: edgePadding,
        },
        animated: false,
      }),
  }));

  return (
    <NativeMap
      {...props}
      ref={map}
      provider={provider}
      scrollEnabled={!still}
      zoomEnabled={!still}
      rotateEnabled={!still}
      pitchEnabled={!still}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={onReady}
      onPress={({ nativeEvent: { action } }) => {
        if (action !== 'marker-press') onPress?.();
      }}
    />
  );
}

export function MapPolygon({ coordinates, dashes, onPress, ...look }: MapPolygonProps) {
  return (
    <Polygon
      {...look}
      coordinates={[...coordinates]}
      lineDashPattern={dashes}
      tappable={Boolean(onPress)}
      onPress={onPress}
    />
  );
}

export function MapCircle({ radiusMetres, ...props }: MapCircleProps) {
  return <Circle {...props} radius={radiusMetres} />;
}

const anchors = { center: { x: 0.5, y: 0.5 }, bottom: { x: 0.5, y: 1 } };

export function MapMarker({
  anchor = 'center',
  drawing,
  label,
  description,
  onPress,
  ...props
}: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  useEffect(() => marker.current?.redraw(), [drawing]);

  return (
    <Marker
      {...props}
      ref={marker}
      anchor={anchors[anchor]}
      tracksViewChanges={false}
      accessibilityLabel={label}
      title={description && label}
      description={description}
      onPress={onPress}
    />
  );
}
