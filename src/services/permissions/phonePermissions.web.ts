import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { PhonePermissions } from './phonePermissions.types';

export const phonePermissions: PhonePermissions = {
  check: async permissions =>
    Object.fromEntries(permissions.map(name => [name, simulatedPhone.state.permissions[name]])),

  ask: async permissions =>
    Object.fromEntries(permissions.map(name => [name, simulatedPhone.askPermission(name)])),

  askForBackgroundLocation: async () => simulatedPhone.askPermission('backgroundLocation'),
  askForExactPosition: async () => true,
  switchLocationServicesOn: async () => simulatedPhone.switchOn('locationServices'),
};
