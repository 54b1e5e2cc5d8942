import * as leaflet from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { areaToDraw, DrawnArea } from '../drawnArea';
import type { MapPoint, MapViewProps, Region } from '../MapView.types';
import { addGround } from './addGround';
import { mapStyles } from './mapStyles';
import { MarkerPane } from './MarkerPane';
import { OpenMapContext, type OpenMap } from './openMap';

const wholeWorld: Region = { latitude: 20, longitude: 0, latitudeDelta: 100, longitudeDelta: 100 };
const REST_MS = 150;

/** Everything that needs Leaflet at once; loaded when a first map is shown. */
export default function LeafletMap({
  ref,
  children,
  region,
  initialRegion = region ?? wholeWorld,
  still = false,
  showsScale = false,
  onReady,
  onRegionChangeComplete,
  onPress,
}: MapViewProps) {
  const container = useRef<HTMLDivElement>(null);
  const [open, setOpen] = useState<OpenMap | null>(null);
  const [area, setArea] = useState<Region | null>(null);
  const map = open?.map;

  const handleOpen = useEffectEvent((opened: leaflet.Map) => {
    opened.fitBounds(boundsOf(initialRegion));
    setArea(areaToDraw(null, regionOf(opened.getBounds())));
    setOpen({ leaflet, map: opened, markers: new MarkerPane(opened) });
  });
  useEffect(() => {
    if (!container.current) return;
    const opened = leaflet.map(container.current, {
      maxZoom: 19,
      zoomSnap: 0,
      // It would move every marker by a transition of its own.
      zoomAnimation: false,
      zoomControl: false,
      attributionControl: false,
      // The observer below does it, and leaves out a map on a hidden screen.
      trackResize: false,
      ...(still && unmovable),
    });
    addGround(opened);
    if (showsScale) leaflet.control.scale({ position: 'topright' }).addTo(opened);

    // Without a size a map cannot tell what it shows: it opens when its screen is first visible.
    let isOpen = false;
    const observer = new ResizeObserver(([entry]) => {
      if (!entry?.contentRect.height) return;
      opened.invalidateSize({ pan: false });
      if (!isOpen) handleOpen(opened);
      isOpen = true;
    });
    observer.observe(container.current);
    return () => {
      observer.disconnect();
      opened.remove();
    };
  }, [still, showsScale]);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? {};
  useEffect(() => {
    if (latitude == null || longitude == null || latitudeDelta == null || longitudeDelta == null) {
      return;
    }
    map?.fitBounds(boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }), {
      animate: false,
    });
  }, [map, latitude, longitude, latitudeDelta, longitudeDelta]);

  const handleReady = useEffectEvent(() => onReady?.());
  const handlePress = useEffectEvent(({ originalEvent: { target } }: leaflet.LeafletMouseEvent) =>
    (open?.markers.pressOf(target) ?? onPress)?.(),
  );
  const handleRest = useEffectEvent((seen: Region) => onRegionChangeComplete?.(seen));
  useEffect(() => {
    if (!map) return;
    let rest: ReturnType<typeof setTimeout>;
    // Listens only now: what the map shows first is not a move.
    map.on({
      click: event => handlePress(event),
      move: () => setArea(current => areaToDraw(current, regionOf(map.getBounds()))),
      moveend() {
        // Each notch of a mouse wheel ends a move.
        clearTimeout(rest);
        rest = setTimeout(() => handleRest(regionOf(map.getBounds())), REST_MS);
      },
    });
    handleReady();
    return () => clearTimeout(rest);
  }, [map]);

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, durationMs = 500) =>
      map?.flyToBounds(boundsOf(target), { duration: durationMs / 1_000 }),
    fitToPoints: (points, edgePadding) =>
      map?.fitBounds(leaflet.latLngBounds(points.map(latLng)), {
        padding: [edgePadding, edgePadding],
        // Points in one place still get some surroundings.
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
      {open && (
        <OpenMapContext value={open}>
          <DrawnArea value={area}>{children}</DrawnArea>
        </OpenMapContext>
      )}
    </>
  );
}

const unmovable: leaflet.MapOptions = {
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
