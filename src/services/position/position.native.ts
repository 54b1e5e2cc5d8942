import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  type LocationObject,
} from 'expo-location';

import { afterOtherPrompts } from '@/services/app-state';

import type { Position, PositionService } from './position.types';

export const position: PositionService = {
  isAllowed: async () => (await getForegroundPermissionsAsync()).granted,

  async isExact() {
    const { granted, android, ios } = await getForegroundPermissionsAsync();
    return granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';
  },

  askPermission: () =>
    afterOtherPrompts(async () => (await requestForegroundPermissionsAsync()).granted),

  async current(accuracy = 'Balanced') {
    const reading = getCurrentPositionAsync({ accuracy: Accuracy[accuracy] });
    return positionOf(await reading.catch(retryWithGpsOnly));
  },

  async lastKnown() {
    const found = await getLastKnownPositionAsync();
    return found && positionOf(found);
  },
};

/**
 * If only GPS is on, Android offers to find the phone by Wi-Fi and mobile networks as well, and the reading
 * fails if the rider declines. GPS alone still finds them.
 */
function retryWithGpsOnly(error: Error & { code?: string }) {
  if (error.code !== 'ERR_LOCATION_SETTINGS_UNSATISFIED') throw error;
  return getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });
}

function positionOf({ coords }: LocationObject): Position {
  return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy };
}
