import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { PixelRatio, Platform } from 'react-native';
import NativeMap, {
  Circle,
  Marker,
  Polygon,
  Polyline,
  PROVIDER_GOOGLE,
  type MapMarker as NativeMarker,
} from 'react-native-maps';

import { areaToDraw, DrawnArea } from './drawnArea';
import type {
  MapCircleProps,
  MapLineProps,
  MapMarkerProps,
  MapPolygonProps,
  MapViewProps,
  Region,
} from './MapView.types';

const isAndroid = Platform.OS === 'android';

export function MapView({
  ref,
  still,
  children,
  onReady,
  onRegionChangeComplete,
  onPress,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [area, setArea] = useState<Region | null>(null);
  const drawAround = (region: Region) => setArea(current => areaToDraw(current, region));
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
      provider={isAndroid ? PROVIDER_GOOGLE : undefined}
      scrollEnabled={!still}
      zoomEnabled={!still}
      rotateEnabled={!still}
      pitchEnabled={!still}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={onReady}
      onRegionChange={drawAround}
      onRegionChangeComplete={region => {
        drawAround(region);
        onRegionChangeComplete?.(region);
      }}
      onPress={({ nativeEvent: { action } }) => {
        if (action !== 'marker-press') onPress?.();
      }}
    >
      <DrawnArea value={area}>{children}</DrawnArea>
    </NativeMap>
  );
}

export function MapPolygon({ coordinates, dashes, onPress, ...look }: MapPolygonProps) {
  return (
    <Polygon
      {...look}
      coordinates={[...coordinates]}
      // Only iPhones draw them.
      lineDashPattern={dashes}
      tappable={Boolean(onPress)}
      onPress={onPress}
    />
  );
}

export function MapLine({ coordinates, color, width }: MapLineProps) {
  return <Polyline coordinates={[...coordinates]} strokeColor={color} strokeWidth={width} />;
}

export function MapCircle({ radiusMetres, strokeWidth, ...props }: MapCircleProps) {
  // Android measures this line in pixels.
  const width = isAndroid ? PixelRatio.getPixelSizeForLayoutSize(strokeWidth) : strokeWidth;
  return <Circle {...props} radius={radiusMetres} strokeWidth={width} />;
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
  // Apple's map knows no anchor: it moves the drawing up by half of its height.
  const [height, setHeight] = useState(0);
  const lift = anchor === 'bottom' ? -height / 2 : 0;

  return (
    <Marker
      {...props}
      ref={marker}
      anchor={anchors[anchor]}
      centerOffset={{ x: 0, y: lift }}
      onLayout={isAndroid ? undefined : event => setHeight(event.nativeEvent.layout.height)}
      tracksViewChanges={false}
      accessibilityLabel={label}
      title={description && label}
      description={description}
      onPress={onPress}
    />
  );
}
