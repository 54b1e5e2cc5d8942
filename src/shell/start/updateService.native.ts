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
    // A build without an update server has nobody to ask.
    if (!Updates.isEnabled) return false;
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    // A bad update that was taken back is followed by none: the phone returns to what it came with.
    return isAvailable || isRollBackToEmbedded;
  },
  fetchUpdate: Updates.fetchUpdateAsync,
  async reload() {
    // Only once: what the phone could not take is offered again, and would start the app without end.
    if (!Updates.latestContext.restartCount) await Updates.reloadAsync();
  },
};
