import { Platform } from 'react-native';
import type * as Library from 'react-native-bluetooth-state-manager';

import { afterOtherPrompts } from '@/services/app-state';

import type { Bluetooth, BluetoothState } from './bluetooth.types';

/**
 * Loaded when it is first needed: it wakes the native half at once. That half builds with
 * react-native-nitro-modules up to 0.34 only.
 */
const adapter = () =>
  (require('react-native-bluetooth-state-manager') as typeof Library).BluetoothStateManager;

export const bluetooth: Bluetooth = {
  state: async () => (Platform.OS === 'ios' ? firstKnownState() : adapter().getState()),

  async switchOn() {
    // iOS shows its own prompt as soon as an app uses Bluetooth.
    if (Platform.OS === 'ios') return;
    if ((await adapter().getState()) === 'PoweredOn') return;
    await afterOtherPrompts(() => adapter().requestToEnable());
  },
};

/** An iPhone finds out when it is first asked, and may have to ask the rider before it can tell. */
function firstKnownState() {
  return new Promise<BluetoothState>(resolve => {
    const stopListening = adapter().addListener(tell, false);
    tell(adapter().getStateSync());

    function tell(state: BluetoothState) {
      if (state === 'Unknown') return;
      stopListening();
      resolve(state);
    }
  });
}
