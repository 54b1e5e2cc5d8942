import { simulatedPhone } from '@/services/phone/simulatedPhone';

import { showToast } from '../toast';
import type { OpenSystemSettings } from './systemSettings.types';

export const openSystemSettings: OpenSystemSettings = async () => {
  simulatedPhone.logCall('openSystemSettings');
  showToast({
    type: 'info',
    title: 'System settings',
    message: "A phone opens the app's settings here. In a browser, use the address bar.",
  });
};
