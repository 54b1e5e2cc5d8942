import { useIsFocused } from 'expo-router';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { PixelRatio, Platform, View } from 'react-native';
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
  initialRegion,
  region,
  children,
  onReady,
  onRegionChangeComplete,
  onPress,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [area, setArea] = useState<Region | null>(null);
  const drawAround = (seen: Region) => setArea(current => areaToDraw(current, seen));
  useImperativeHandle(ref, () => ({
    animateToRegion: (target, durationMs) => map.current?.animateToRegion(target, durationMs),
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

  // It opens near its place and is moved by calls once it stands. Some Android phones end the app when
  // their map hears of a region before it has a size, and properties come that early, again when its
  // screen comes back. An iPhone's map tells of no move that a property made: markers would be missing.
  const [isReady, setReady] = useState(false);
  const [opening, setOpening] = useState(region ?? initialRegion);
  if (!opening && initialRegion) setOpening(initialRegion);
  const place = isAndroid
    ? { initialCamera: opening && cameraNear(opening) }
    : { initialRegion: opening };
  const target = isReady && JSON.stringify(region ?? opening);
  useEffect(() => {
    if (target) map.current?.animateToRegion(JSON.parse(target) as Region, 0);
  }, [target]);

  // Android never draws what is on a map whose screen was left before it was ready: it begins anew.
  const isInFront = useIsFocused();
  if (isAndroid && !isReady && !isInFront) return null;

  return (
    <NativeMap
      {...props}
      {...place}
      ref={map}
      provider={isAndroid ? PROVIDER_GOOGLE : undefined}
      // As the rest of the app; else it follows the phone, and navy pins are lost on a dark map.
      userInterfaceStyle="light"
      scrollEnabled={!still}
      zoomEnabled={!still}
      rotateEnabled={!still}
      pitchEnabled={!still}
      moveOnMarkerPress={!still}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={() => {
        setReady(true);
        onReady?.();
      }}
      onRegionChange={drawAround}
      onRegionChangeComplete={seen => {
        drawAround(seen);
        onRegionChangeComplete?.(seen);
      }}
      onPress={({ nativeEvent: { action } }) => {
        if (action !== 'marker-press') onPress?.();
      }}
    >
      <DrawnArea value={area}>{children}</DrawnArea>
    </NativeMap>
  );
}

/** About right until the map knows its size. A region around a single place has no spans. */
const cameraNear = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) => ({
  center: { latitude, longitude },
  zoom: Math.log2(360 / Math.max(latitudeDelta, longitudeDelta, 0.001)),
  heading: 0,
  pitch: 0,
});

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
  return (
    <Polyline
      // When its screen comes back, Android draws a line with the points that it had at first.
      key={coordinates.length}
      coordinates={[...coordinates]}
      strokeColor={color}
      strokeWidth={width}
    />
  );
}

export function MapCircle({ radiusMetres, strokeWidth, ...props }: MapCircleProps) {
  // Android measures this line in pixels.
  const width = isAndroid ? PixelRatio.getPixelSizeForLayoutSize(strokeWidth) : strokeWidth;
  return <Circle {...props} radius={radiusMetres} strokeWidth={width} />;
}

const anchors = { center: { x: 0.5, y: 0.5 }, bottom: { x: 0.5, y: 1 } };

export function MapMarker({
  children,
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
      title={description === undefined ? undefined : label}
      description={description || undefined}
      onPress={onPress}
    >
      {/* An iPhone's marker is as large as its first view, and is placed and pressed by that size. */}
      <View collapsable={false}>{children}</View>
    </Marker>
  );
}
