import { lazy, Suspense, useEffect, useEffectEvent, useState, type KeyboardEvent } from 'react';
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
  const { leaflet, map } = useOpenMap();
  const [place] = useState(createPlace);
  const isPressable = Boolean(onPress ?? description);
  const handlePress = useEffectEvent(() => onPress?.());

  useEffect(() => {
    const icon = new leaflet.DivIcon();
    icon.createIcon = () => place;
    const marker = leaflet
      .marker([latitude, longitude], {
        icon,
        interactive: isPressable,
        keyboard: false,
        zIndexOffset: zIndex * 1_000,
      })
      .on('click', () => handlePress())
      .addTo(map);
    if (description) marker.bindPopup(calloutOf(label, description));
    return () => void marker.remove();
  }, [leaflet, map, place, latitude, longitude, zIndex, isPressable, label, description]);

  return createPortal(
    <div
      className={`map-marker-${anchor}`}
      aria-label={label}
      {...(isPressable ? { role: 'button', tabIndex: 0, onKeyDown: clickByKey } : { role: 'img' })}
    >
      {children}
    </div>,
    place,
  );
}

function createPlace() {
  const place = document.createElement('div');
  place.className = 'map-marker';
  return place;
}

function clickByKey({ key, currentTarget }: KeyboardEvent<HTMLElement>) {
  if (key === 'Enter' || key === ' ') currentTarget.click();
}

function calloutOf(title: string, description: string) {
  const callout = document.createElement('div');
  const heading = callout.appendChild(document.createElement('strong'));
  heading.textContent = title;
  callout.append(document.createElement('br'), description);
  return callout;
}
