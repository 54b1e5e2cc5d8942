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
    return positionOf(await getCurrentPositionAsync({ accuracy: Accuracy[accuracy] }));
  },

  async lastKnown() {
    const found = await getLastKnownPositionAsync();
    return found && positionOf(found);
  },
};

function positionOf({ coords }: LocationObject): Position {
  return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy };
}
