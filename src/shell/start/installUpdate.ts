import { Analytics, failureDetails } from '@/services/analytics';

import type { UpdateService } from './updateService.types';

const PATIENCE_MS = 3_000;

/**
 * Starts the app again with the newest update, or ends so that it can go on with what it has. An
 * update that comes too late for that waits for the next start: nobody is torn out of a ride.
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

  const outOfPatience = new Promise<void>(resolve => {
    setTimeout(() => {
      isLate = true;
      resolve();
    }, PATIENCE_MS);
  });
  await Promise.race([install(), outOfPatience]);
}
