// Its native half builds with react-native-nitro-modules up to 0.34 only.
import { BluetoothStateManager } from 'react-native-bluetooth-state-manager';

import { afterOtherPrompts } from '@/services/app-state';

import type { Bluetooth } from './bluetooth.types';

/** Android's. iPhones have a file of their own. */
export const bluetooth: Bluetooth = {
  state: async () => BluetoothStateManager.getState(),

  async switchOn() {
    if ((await BluetoothStateManager.getState()) === 'PoweredOn') return;
    await afterOtherPrompts(() => BluetoothStateManager.requestToEnable());
  },
};
