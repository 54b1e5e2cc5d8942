import kit from 'react-native-background-geolocation';

import type { LocationKit } from './locationKit.types';

/** A function, for the kit's native half reads and writes files as soon as it is touched. */
export const locationKit = (): LocationKit => kit;
