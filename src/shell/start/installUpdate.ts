import { Analytics, failureDetails } from '@/services/analytics';

import type { UpdateService } from './updateService.types';

const MAX_WAIT_MS = 3_000;

/**
 * Restarts the app with an update, if one arrives within three seconds. A later one is used from the
 * next start on, so that the app never restarts while the rider uses it.
 */
export async function installUpdate(service: UpdateService) {
  let isLate = false;

  async function install() {
    try {
      if (!(await service.isUpdateAvailable()) || !service.mayApply) return;
      await service.fetchUpdate();
      if (!isLate) await service.reload();
    } catch (error) {
      void Analytics.track('App Update Check Error', failureDetails(error));
    }
  }

  const timeout = new Promise<void>(resolve => {
    setTimeout(() => {
      isLate = true;
      resolve();
    }, MAX_WAIT_MS);
  });
  await Promise.race([install(), timeout]);
}
