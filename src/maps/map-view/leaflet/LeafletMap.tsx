import * as leaflet from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { MapPoint, MapViewProps, Region } from '../MapView.types';
import { MarkerAreaContext, updateMarkerArea } from '../markerArea';
import { addTiles } from './addTiles';
import { LeafletContext, type LeafletContextValue } from './leafletContext';
import { mapStyles } from './mapStyles';
import { MarkerPane } from './MarkerPane';

const wholeWorld: Region = { latitude: 20, longitude: 0, latitudeDelta: 100, longitudeDelta: 100 };
const MOVE_END_DELAY_MS = 150;

/** The browser's map. Import it lazily: it brings the whole Leaflet library along. */
export default function LeafletMap({
  ref,
  children,
  region,
  initialRegion = region ?? wholeWorld,
  isStatic = false,
  showsScale = false,
  onReady,
  onRegionChangeComplete,
  onPress,
}: MapViewProps) {
  const container = useRef<HTMLDivElement>(null);
  const [context, setContext] = useState<LeafletContextValue | null>(null);
  const [markerArea, setMarkerArea] = useState<Region | null>(null);
  const map = context?.map;

  const handleFirstSize = useEffectEvent((newMap: leaflet.Map) => {
    newMap.fitBounds(boundsOf(initialRegion));
    setMarkerArea(updateMarkerArea(null, regionOf(newMap.getBounds())));
    setContext({ leaflet, map: newMap, markers: new MarkerPane(newMap) });
  });
  useEffect(() => {
    if (!container.current) return;
    const newMap = leaflet.map(container.current, {
      ...mapOptions,
      ...(isStatic && staticMapOptions),
    });
    addTiles(newMap);
    if (showsScale) leaflet.control.scale({ position: 'topright' }).addTo(newMap);

    // A Leaflet map has no bounds until it has a size, so it is set up once its screen is visible.
    let hasSize = false;
    const observer = new ResizeObserver(([entry]) => {
      if (!entry?.contentRect.height) return;
      newMap.invalidateSize({ pan: false });
      if (!hasSize) handleFirstSize(newMap);
      hasSize = true;
    });
    observer.observe(container.current);
    return () => {
      observer.disconnect();
      newMap.remove();
    };
  }, [isStatic, showsScale]);

  // The effect depends on the region's JSON, because an equal region must not move the map again.
  const regionJson = region && JSON.stringify(region);
  useEffect(() => {
    if (regionJson) map?.fitBounds(boundsOf(JSON.parse(regionJson) as Region), { animate: false });
  }, [map, regionJson]);

  const handleReady = useEffectEvent(() => onReady?.());
  const handlePress = useEffectEvent(({ originalEvent: { target } }: leaflet.LeafletMouseEvent) =>
    (context?.markers.findPressHandler(target) ?? onPress)?.(),
  );
  const handleMoveEnd = useEffectEvent((visible: Region) => onRegionChangeComplete?.(visible));
  useEffect(() => {
    if (!map) return;
    let timer: ReturnType<typeof setTimeout>;
    // Added after the first fitBounds, which must not count as a move.
    map.on({
      click: event => handlePress(event),
      move: () => setMarkerArea(area => updateMarkerArea(area, regionOf(map.getBounds()))),
      moveend() {
        // A turn of the mouse wheel fires many of these events: only the last one counts.
        clearTimeout(timer);
        timer = setTimeout(() => handleMoveEnd(regionOf(map.getBounds())), MOVE_END_DELAY_MS);
      },
    });
    handleReady();
    return () => clearTimeout(timer);
  }, [map]);

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, durationMs = 500) =>
      map?.flyToBounds(boundsOf(target), { duration: durationMs / 1_000 }),
    fitToPoints: (points, edgePadding) =>
      map?.fitBounds(leaflet.latLngBounds(points.map(latLng)), {
        padding: [edgePadding, edgePadding],
        // Points that are close together still get some surroundings.
        maxZoom: 18,
        animate: false,
      }),
  }));

  return (
    <>
      <style href="map" precedence="map">
        {mapStyles}
      </style>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
      {context && (
        <LeafletContext value={context}>
          <MarkerAreaContext value={markerArea}>{children}</MarkerAreaContext>
        </LeafletContext>
      )}
    </>
  );
}

const mapOptions: leaflet.MapOptions = {
  maxZoom: 19,
  zoomSnap: 0,
  // `MarkerPane` would move the markers only after the animation.
  zoomAnimation: false,
  zoomControl: false,
  attributionControl: false,
  // The `ResizeObserver` above updates the size, but ignores the size 0 of a hidden screen.
  trackResize: false,
};

const staticMapOptions: leaflet.MapOptions = {
  dragging: false,
  touchZoom: false,
  scrollWheelZoom: false,
  doubleClickZoom: false,
  boxZoom: false,
  keyboard: false,
};

const latLng = ({ latitude, longitude }: MapPoint) => leaflet.latLng(latitude, longitude);

function boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  return leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
}

function regionOf(bounds: leaflet.LatLngBounds): Region {
  const { lat: latitude, lng: longitude } = bounds.getCenter();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}
