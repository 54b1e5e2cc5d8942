import type * as ExpoLocation from 'expo-location';

import { afterOtherPrompts } from '@/services/app-state';

import type { Position, PositionService } from './position.types';

/** Loaded when it is first needed, to keep it out of the app's start. */
const expo = () => require('expo-location') as typeof ExpoLocation;

export const position: PositionService = {
  isAllowed: async () => (await expo().getForegroundPermissionsAsync()).granted,

  async isExact() {
    const { granted, android, ios } = await expo().getForegroundPermissionsAsync();
    return granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';
  },

  askPermission: () =>
    afterOtherPrompts(async () => (await expo().requestForegroundPermissionsAsync()).granted),

  async current(accuracy = 'Balanced') {
    const { Accuracy, getCurrentPositionAsync } = expo();
    return positionOf(await getCurrentPositionAsync({ accuracy: Accuracy[accuracy] }));
  },

  async lastKnown() {
    const found = await expo().getLastKnownPositionAsync();
    return found && positionOf(found);
  },
};

function positionOf({ coords }: ExpoLocation.LocationObject): Position {
  return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy };
}
