import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { UpdateService } from './updateService.types';

export const updateService: UpdateService = {
  mayApply: true,
  async isUpdateAvailable() {
    const { update } = simulatedPhone.state;
    if (update === 'failing') throw new Error('The update service does not answer');
    return update === 'available';
  },
  async fetchUpdate() {
    simulatedPhone.logCall('fetchUpdate');
    simulatedPhone.script({ update: 'none' });
  },
  reload: async () => window.location.reload(),
};
