import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };

/** The part of the world that a map shows: its centre and its height and width in degrees. */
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
  initialRegion?: Region;
  /** Moves the map whenever its value changes. In between, riders can move the map elsewhere. */
  region?: Region;
  /** Riders cannot move, zoom, rotate or tilt the map. */
  isStatic?: boolean;
  showsUserLocation?: boolean;
  showsCompass?: boolean;
  showsScale?: boolean;
  onReady?: () => void;
  /** Called after each move by the rider or the app. */
  onRegionChangeComplete?: (region: Region) => void;
  /** Called for a press on the map itself, never for one on a marker. */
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
  /** Android draws them once, as a bitmap, and again only when `redrawKey` changes. */
  children: ReactNode;
  redrawKey?: string | number;
  /** Which point of the marker lies on the coordinate. */
  anchor?: 'center' | 'bottom';
  zIndex?: number;
  /**
   * Read by screen readers, and the title of the callout. Without a callout, phones do not read it out:
   * react-native-maps 1.29 ignores `accessibilityLabel`.
   */
  label: string;
  /** The text of the callout that a press opens. Empty: only the title. Undefined: no callout. */
  description?: string;
  onPress?: () => void;
};
