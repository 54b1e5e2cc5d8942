import type { BackgroundGeolocation } from 'react-native-background-geolocation';

/** The part of react-native-background-geolocation that the app uses. */
export type GeolocationLibrary = Pick<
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
