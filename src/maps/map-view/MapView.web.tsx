import { lazy, Suspense, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

import { useOpenMap } from './leaflet/openMap';
import type {
  MapCircleProps,
  MapMarkerProps,
  MapPolygonProps,
  MapViewProps,
} from './MapView.types';

const LeafletMap = lazy(() => import('./leaflet/LeafletMap'));

export function MapView({ style, ...props }: MapViewProps) {
  return (
    <View style={[{ backgroundColor: '#F4F1EA' }, style]}>
      <Suspense>
        <LeafletMap {...props} />
      </Suspense>
    </View>
  );
}

export function MapPolygon({
  coordinates,
  strokeColor,
  strokeWidth,
  fillColor,
  dashes,
  onPress,
}: MapPolygonProps) {
  const { leaflet, map } = useOpenMap();
  const isPressable = Boolean(onPress);
  const handlePress = useEffectEvent(() => onPress?.());

  useEffect(() => {
    const polygon = leaflet
      .polygon(
        coordinates.map(({ latitude, longitude }) => [latitude, longitude]),
        {
          color: strokeColor,
          weight: strokeWidth,
          fillColor,
          fillOpacity: 1,
          dashArray: dashes,
          interactive: isPressable,
          bubblingMouseEvents: false,
        },
      )
      .on('click', () => handlePress())
      .addTo(map);
    return () => void polygon.remove();
  }, [leaflet, map, coordinates, strokeColor, strokeWidth, fillColor, dashes, isPressable]);

  return null;
}

export function MapCircle({
  center: { latitude, longitude },
  radiusMetres,
  strokeColor,
  strokeWidth,
  fillColor,
}: MapCircleProps) {
  const { leaflet, map } = useOpenMap();

  useEffect(() => {
    const circle = leaflet
      .circle([latitude, longitude], {
        radius: radiusMetres,
        color: strokeColor,
        weight: strokeWidth,
        fillColor,
        fillOpacity: 1,
        interactive: false,
      })
      .addTo(map);
    return () => void circle.remove();
  }, [leaflet, map, latitude, longitude, radiusMetres, strokeColor, strokeWidth, fillColor]);

  return null;
}

export function MapMarker({
  coordinate: { latitude, longitude },
  children,
  anchor = 'center',
  zIndex = 0,
  label,
  description,
  onPress,
}: MapMarkerProps) {
  const { leaflet, map, markers } = useOpenMap();
  const element = useRef<HTMLDivElement>(null);

  function press() {
    onPress?.();
    if (!description) return;
    leaflet
      .popup()
      .setLatLng([latitude, longitude])
      .setContent(callout(label, description))
      .openOn(map);
  }
  const handlePress = useEffectEvent(press);
  useLayoutEffect(() => {
    if (!element.current) return;
    return markers.add(element.current, { latitude, longitude, press: () => handlePress() });
  }, [markers, latitude, longitude]);

  const isPressable = Boolean(onPress ?? description);
  return createPortal(
    <div
      ref={element}
      className={`map-marker map-marker-${anchor}`}
      style={{ zIndex }}
      aria-label={label}
      role={isPressable ? 'button' : 'img'}
      tabIndex={isPressable ? 0 : undefined}
      onKeyDown={({ key }) => {
        if (key === 'Enter' || key === ' ') press();
      }}
    >
      {children}
    </div>,
    markers.element,
  );
}

function callout(title: string, description: string) {
  const callout = document.createElement('div');
  const heading = callout.appendChild(document.createElement('strong'));
  heading.textContent = title;
  callout.append(document.createElement('br'), description);
  return callout;
}
