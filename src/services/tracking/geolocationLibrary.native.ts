import BackgroundGeolocation from 'react-native-background-geolocation';

import type { GeolocationLibrary } from './geolocationLibrary.types';

/** Loads the native module, which reads and writes files: call this only when the library is needed. */
export const geolocationLibrary = (): GeolocationLibrary => BackgroundGeolocation;
