import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { Device } from './device.types';

export const device: Device = {
  brand: 'Sandbox',
  model: 'Simulated phone',
  manufacturer: 'Sandbox',
  os: 'Android',
  osVersion: '14',
  get apiLevel() {
    return simulatedPhone.state.apiLevel;
  },
  get appVersion() {
    return simulatedPhone.state.appVersion;
  },

  carrier: async () => undefined,
  id: async () => 'simulated-phone',
};
