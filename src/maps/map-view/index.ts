export { MapMarkers } from './MapMarkers';
export { MapCircle, MapLine, MapMarker, MapPolygon, MapView } from './MapView';
export type { MapHandle, MapPoint, Region } from './MapView.types';
