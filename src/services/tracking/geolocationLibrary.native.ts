import BackgroundGeolocation from 'react-native-background-geolocation';

import type { GeolocationLibrary } from './geolocationLibrary.types';

/** A function, since the first use of the import loads the native module, which reads and writes files. */
export const geolocationLibrary = (): GeolocationLibrary => BackgroundGeolocation;
