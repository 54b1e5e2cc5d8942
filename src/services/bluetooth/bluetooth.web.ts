import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { Bluetooth } from './bluetooth.types';

export const bluetooth: Bluetooth = {
  requestState: async () => simulatedPhone.state.bluetooth,
  switchOn: async () => simulatedPhone.switchOn('bluetooth'),
};
