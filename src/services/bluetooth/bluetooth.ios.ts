import { request } from 'react-native-permissions';

import type { Bluetooth } from './bluetooth.types';

export const bluetooth: Bluetooth = {
  async state() {
    // An iPhone asks the rider first if need be, and grants this only while Bluetooth is on.
    return (await request('ios.permission.BLUETOOTH')) === 'granted' ? 'PoweredOn' : 'PoweredOff';
  },

  /** On an iPhone only the rider can. */
  async switchOn() {},
};
