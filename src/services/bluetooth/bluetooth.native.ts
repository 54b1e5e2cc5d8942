// Version 2.0.4 does not build with react-native-nitro-modules above 0.34:
// https://github.com/patlux/react-native-bluetooth-state-manager/issues/113
import { BluetoothStateManager } from 'react-native-bluetooth-state-manager';

import { afterOtherPrompts } from '@/services/app-state';

import type { Bluetooth } from './bluetooth.types';

/** For Android: iPhones load `bluetooth.ios.ts`. */
export const bluetooth: Bluetooth = {
  requestState: async () => BluetoothStateManager.getState(),

  async switchOn() {
    if ((await BluetoothStateManager.getState()) === 'PoweredOn') return;
    await afterOtherPrompts(() => BluetoothStateManager.requestToEnable());
  },
};
