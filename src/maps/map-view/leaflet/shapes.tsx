import { useEffect, useEffectEvent } from 'react';

import type { MapCircleProps, MapLineProps, MapPoint, MapPolygonProps } from '../MapView.types';
import { useLeaflet } from './leafletContext';

export function MapPolygon({
  coordinates,
  strokeColor,
  strokeWidth,
  fillColor,
  dashes,
  onPress,
}: MapPolygonProps) {
  const { leaflet, map } = useLeaflet();
  const isPressable = Boolean(onPress);
  const handlePress = useEffectEvent(() => onPress?.());

  useEffect(() => {
    const polygon = leaflet
      .polygon(toLatLngs(coordinates), {
        color: strokeColor,
        weight: strokeWidth,
        fillColor,
        fillOpacity: 1,
        dashArray: dashes,
        interactive: isPressable,
        bubblingMouseEvents: false,
      })
      .on('click', () => handlePress())
      .addTo(map);
    return () => void polygon.remove();
  }, [leaflet, map, coordinates, strokeColor, strokeWidth, fillColor, dashes, isPressable]);

  return null;
}

export function MapLine({ coordinates, color, width }: MapLineProps) {
  const { leaflet, map } = useLeaflet();

  useEffect(() => {
    const line = leaflet
      .polyline(toLatLngs(coordinates), { color, weight: width, interactive: false })
      .addTo(map);
    return () => void line.remove();
  }, [leaflet, map, coordinates, color, width]);

  return null;
}

const toLatLngs = (points: readonly MapPoint[]) =>
  points.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);

export function MapCircle({
  center: { latitude, longitude },
  radiusMetres,
  strokeColor,
  strokeWidth,
  fillColor,
}: MapCircleProps) {
  const { leaflet, map } = useLeaflet();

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
