import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };

/** What a map shows: its middle and its spans, in degrees. */
export type Region = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  animateToRegion(region: Region, durationMs?: number): void;
  /** Shows all points with `edgePadding` pixels to spare on every side, without animation. */
  fitToPoints(points: readonly MapPoint[], edgePadding: number): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Where the map opens. */
  initialRegion?: Region;
  /** Moves the map whenever its value changes; the rider can move on from there. */
  region?: Region;
  /** A picture that riders cannot move, zoom, turn or tilt. */
  still?: boolean;
  showsUserLocation?: boolean;
  showsCompass?: boolean;
  showsScale?: boolean;
  onReady?: () => void;
  /** The end of each move, the rider's or an animated one. */
  onRegionChangeComplete?: (region: Region) => void;
  /** A press on the map itself, never on a marker. */
  onPress?: () => void;
};

export type MapPolygonProps = {
  coordinates: readonly MapPoint[];
  strokeColor: string;
  strokeWidth: number;
  fillColor: string;
  /** Lengths of dash and gap. */
  dashes?: [number, number];
  onPress?: () => void;
};

export type MapLineProps = { coordinates: readonly MapPoint[]; color: string; width: number };

export type MapCircleProps = {
  center: MapPoint;
  radiusMetres: number;
  strokeColor: string;
  strokeWidth: number;
  fillColor: string;
};

export type MapMarkerProps = {
  coordinate: MapPoint;
  /** Drawn once as a picture; a new `drawing` draws it again. */
  children: ReactNode;
  drawing?: string | number;
  /** The point of the content that stands on the coordinate. */
  anchor?: 'center' | 'bottom';
  zIndex?: number;
  /** What a screen reader says, and the callout's title where there is a description, be it empty. */
  label: string;
  description?: string;
  onPress?: () => void;
};
