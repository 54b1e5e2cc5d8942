import type { Map as LeafletMap } from 'leaflet';

import type { MapPoint } from '../MapView.types';

type Marker = MapPoint & { onPress: () => void };

/**
 * Positions the markers' elements on the map. Leaflet's own markers are a GPU layer each, and a
 * thousand of those stall the browser.
 */
export class MarkerPane {
  readonly pane: HTMLElement;
  private readonly markers = new Map<Element, Marker>();

  constructor(private readonly map: LeafletMap) {
    this.pane = map.createPane('markers');
    map.on('zoom viewreset', () =>
      this.markers.forEach((marker, element) => this.place(element as HTMLElement, marker)),
    );
  }

  add(element: HTMLElement, marker: Marker) {
    this.markers.set(element, marker);
    this.place(element, marker);
    return () => void this.markers.delete(element);
  }

  /** The `onPress` of the marker that contains the pressed element, if there is one. */
  findPressHandler(target: EventTarget | null) {
    const element = target instanceof Element && target.closest('.map-marker');
    return element ? this.markers.get(element)?.onPress : undefined;
  }

  private place(element: HTMLElement, { latitude, longitude }: MapPoint) {
    const { x, y } = this.map.latLngToLayerPoint([latitude, longitude]);
    element.style.transform = `translate(${x}px, ${y}px)`;
  }
}
