import type * as Library from 'react-native-background-geolocation';

import type { LocationKit } from './locationKit.types';

/** Loaded when it is first needed: its native half reads and writes files as it wakes up. */
export const locationKit = (): LocationKit =>
  (require('react-native-background-geolocation') as typeof Library).default;
