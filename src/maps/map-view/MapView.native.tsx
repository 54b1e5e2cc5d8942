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

import type {
  MapCircleProps,
  MapLineProps,
  MapMarkerProps,
  MapPoint,
  MapPolygonProps,
  MapViewProps,
  Region,
} from './MapView.types';
import { MarkerAreaContext, updateMarkerArea } from './markerArea';

const isAndroid = Platform.OS === 'android';

export function MapView({
  ref,
  isStatic,
  initialRegion,
  region,
  children,
  onReady,
  onRegionChangeComplete,
  onPress,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [isReady, setReady] = useState(false);
  const [markerArea, setMarkerArea] = useState<Region | null>(null);
  const showMarkersIn = (visible: Region) => setMarkerArea(area => updateMarkerArea(area, visible));

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, durationMs) => map.current?.animateToRegion(target, durationMs),
    fitToPoints: (points, edgePadding) =>
      map.current?.fitToCoordinates(points.flatMap(cornersAround), {
        edgePadding: onAllSides(edgePadding),
        animated: false,
      }),
  }));

  const [firstRegion, setFirstRegion] = useState(region ?? initialRegion);
  if (!firstRegion && initialRegion) setFirstRegion(initialRegion);
  // react-native-maps 1.29 crashes some Android phones if it gets a region before it has a size:
  // https://github.com/react-native-maps/react-native-maps/issues/5978
  const initialView = isAndroid
    ? { initialCamera: firstRegion && approximateCamera(firstRegion) }
    : { initialRegion: firstRegion };

  // Not `region={region}`: on iOS, react-native-maps 1.29 does not report when that prop moves the map, so
  // the new region's markers would be missing.
  // The effect depends on the region's JSON, because an equal region must not move the map again.
  const regionJson = isReady && JSON.stringify(region ?? firstRegion);
  useEffect(() => {
    if (regionJson) map.current?.animateToRegion(JSON.parse(regionJson) as Region, 0);
  }, [regionJson]);

  // On Android, react-native-maps 1.29 loses the markers if riders leave the screen before the map is ready.
  // A new map has them, so this one is unmounted.
  const isFocused = useIsFocused();
  if (isAndroid && !isReady && !isFocused) return null;

  return (
    <NativeMap
      {...props}
      {...initialView}
      ref={map}
      provider={isAndroid ? PROVIDER_GOOGLE : undefined}
      // Otherwise the map would be dark in the phone's dark mode, and the navy pins hard to see on it.
      userInterfaceStyle="light"
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      rotateEnabled={!isStatic}
      pitchEnabled={!isStatic}
      // Otherwise Android would centre a pressed station, and the sheet that it opens would cover it.
      moveOnMarkerPress={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={() => {
        setReady(true);
        onReady?.();
      }}
      onRegionChange={showMarkersIn}
      onRegionChangeComplete={visible => {
        showMarkersIn(visible);
        onRegionChangeComplete?.(visible);
      }}
      onPress={({ nativeEvent: { action } }) => {
        if (action !== 'marker-press') onPress?.();
      }}
    >
      <MarkerAreaContext value={markerArea}>{children}</MarkerAreaContext>
    </NativeMap>
  );
}

/**
 * Corners of a square of about 90 m around the point. Without these surroundings, a map that is fitted to a
 * rider and a station at the same place would show only 20 m of bare ground.
 */
const cornersAround = ({ latitude, longitude }: MapPoint) =>
  [-0.0004, 0.0004].map(delta => ({ latitude: latitude + delta, longitude: longitude + delta }));

const onAllSides = (width: number) => ({ top: width, right: width, bottom: width, left: width });

/** Shows roughly the region. The minimum is for a region around a single point, whose deltas are 0. */
const approximateCamera = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) => ({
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
      // Ignored on Android, where react-native-maps 1.29 draws a solid line.
      lineDashPattern={dashes}
      tappable={Boolean(onPress)}
      onPress={onPress}
    />
  );
}

export function MapLine({ coordinates, color, width }: MapLineProps) {
  return (
    <Polyline
      // Remounts for new points: on Android, react-native-maps 1.29 would draw the line without them when
      // riders leave the screen and come back.
      key={coordinates.length}
      coordinates={[...coordinates]}
      strokeColor={color}
      strokeWidth={width}
    />
  );
}

export function MapCircle({ radiusMetres, strokeWidth, ...props }: MapCircleProps) {
  // On Android, react-native-maps 1.29 takes the width of a circle's line in physical pixels.
  const width = isAndroid ? PixelRatio.getPixelSizeForLayoutSize(strokeWidth) : strokeWidth;
  return <Circle {...props} radius={radiusMetres} strokeWidth={width} />;
}

const anchors = { center: { x: 0.5, y: 0.5 }, bottom: { x: 0.5, y: 1 } };

export function MapMarker({
  children,
  anchor = 'center',
  redrawKey,
  label,
  description,
  onPress,
  ...props
}: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  useEffect(() => marker.current?.redraw(), [redrawKey]);
  // Apple's map ignores `anchor` and centres markers, so "bottom" moves them up by half their height.
  const [height, setHeight] = useState(0);
  const offsetY = anchor === 'bottom' ? -height / 2 : 0;

  return (
    <Marker
      {...props}
      ref={marker}
      anchor={anchors[anchor]}
      centerOffset={{ x: 0, y: offsetY }}
      onLayout={isAndroid ? undefined : event => setHeight(event.nativeEvent.layout.height)}
      tracksViewChanges={false}
      accessibilityLabel={label}
      title={description === undefined ? undefined : label}
      description={description || undefined}
      onPress={onPress}
    >
      {/* iOS places a marker and finds presses by the size of its first native view: this one. */}
      <View collapsable={false}>{children}</View>
    </Marker>
  );
}
