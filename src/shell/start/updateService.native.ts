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
  // A build without an update server has nobody to ask.
  isUpdateAvailable: async () =>
    Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable,
  fetchUpdate: Updates.fetchUpdateAsync,
  reload: Updates.reloadAsync,
};
