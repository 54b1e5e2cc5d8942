import { request } from 'react-native-permissions';

import type { Bluetooth } from './bluetooth.types';

export const bluetooth: Bluetooth = {
  async requestState() {
    // iOS shows its prompt if needed, and answers "granted" only while Bluetooth is on.
    return (await request('ios.permission.BLUETOOTH')) === 'granted' ? 'PoweredOn' : 'PoweredOff';
  },

  /** Does nothing: iOS lets only the rider switch Bluetooth on. */
  async switchOn() {},
};
