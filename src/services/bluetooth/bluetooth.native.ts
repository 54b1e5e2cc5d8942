import { Platform } from 'react-native';
// Its native half builds with react-native-nitro-modules up to 0.34 only.
import { BluetoothStateManager } from 'react-native-bluetooth-state-manager';

import { afterOtherPrompts } from '@/services/app-state';

import type { Bluetooth, BluetoothState } from './bluetooth.types';

export const bluetooth: Bluetooth = {
  state: async () => (Platform.OS === 'ios' ? firstKnownState() : BluetoothStateManager.getState()),

  async switchOn() {
    // iOS shows its own prompt as soon as an app uses Bluetooth.
    if (Platform.OS === 'ios') return;
    if ((await BluetoothStateManager.getState()) === 'PoweredOn') return;
    await afterOtherPrompts(() => BluetoothStateManager.requestToEnable());
  },
};

/** An iPhone finds out when it is first asked, and may have to ask the rider before it can tell. */
function firstKnownState() {
  return new Promise<BluetoothState>(resolve => {
    const stopListening = BluetoothStateManager.addListener(tell, false);
    tell(BluetoothStateManager.getStateSync());

    function tell(state: BluetoothState) {
      if (state === 'Unknown') return;
      stopListening();
      resolve(state);
    }
  });
}
