import Constants, { ExecutionEnvironment } from 'expo-constants';
import * as Updates from 'expo-updates';

import type { UpdateService } from './updateService.types';

const { developmentClient } = (Constants.expoConfig ?? {}) as {
  developmentClient?: { silentLaunch?: boolean };
};

export const updateService: UpdateService = {
  mayApply:
    Constants.executionEnvironment !== ExecutionEnvironment.StoreClient &&
    !developmentClient?.silentLaunch,
  async isUpdateAvailable() {
    // False in builds without an update server.
    if (!Updates.isEnabled) return false;
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    // If a bad update was withdrawn, the "update" is the version that the app was installed with.
    return isAvailable || isRollBackToEmbedded;
  },
  fetchUpdate: Updates.fetchUpdateAsync,
  async reload() {
    // Only once: an update that failed to start is offered again, and would restart the app forever.
    if (!Updates.latestContext.restartCount) await Updates.reloadAsync();
  },
};
