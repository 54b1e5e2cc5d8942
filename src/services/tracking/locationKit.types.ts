import type { BackgroundGeolocation } from 'react-native-background-geolocation';

/** The part of the background location kit that the app uses. */
export type LocationKit = Pick<
  BackgroundGeolocation,
  | 'getState'
  | 'reset'
  | 'ready'
  | 'start'
  | 'stop'
  | 'changePace'
  | 'getCurrentPosition'
  | 'destroyLocations'
  | 'onLocation'
  | 'onEnabledChange'
  | 'startBackgroundTask'
  | 'stopBackgroundTask'
>;
