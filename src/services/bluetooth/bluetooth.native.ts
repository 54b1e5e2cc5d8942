import { Platform } from 'react-native';
import type * as Library from 'react-native-bluetooth-state-manager';

import type { Bluetooth } from './bluetooth.types';

/** Loaded when it is first needed: it wakes the native half at once. */
const adapter = () =>
  (require('react-native-bluetooth-state-manager') as typeof Library).BluetoothStateManager;

export const bluetooth: Bluetooth = {
  state: async () => adapter().getState(),

  async switchOn() {
    // iOS shows its own prompt as soon as an app uses Bluetooth.
    if (Platform.OS === 'android') await adapter().requestToEnable();
  },
};
