import { Analytics, failureDetails } from '@/services/analytics';

import { openSystemSettings } from '../platform/systemSettings';

export async function openLocationSettings() {
  try {
    await openSystemSettings();
  } catch (error) {
    void Analytics.track('Location Settings Open Error', failureDetails(error));
  }
}
