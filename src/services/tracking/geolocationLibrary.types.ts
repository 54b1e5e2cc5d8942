import type { BackgroundGeolocation } from 'react-native-background-geolocation';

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
