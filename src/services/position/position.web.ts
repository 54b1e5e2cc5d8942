import { pause } from '@/services/pause';
import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { Position, PositionService } from './position.types';

const EXACT_METRES = 5;

export const position: PositionService = {
  isAllowed: async () =>
    simulatedPhone.state.permissions.location === 'granted' ||
    simulatedPhone.state.sharesApproximatePosition,
  isExact: async () => simulatedPhone.state.permissions.location === 'granted',

  askPermission: async () => simulatedPhone.askPermission('location') === 'granted',

  async current() {
    const found = await nextPosition();
    simulatedPhone.script({ lastKnownPosition: found });
    return found;
  },

  lastKnown: async () => simulatedPhone.state.lastKnownPosition,
};

async function nextPosition(): Promise<Position> {
  const outcome = simulatedPhone.takeNextPosition();
  if (outcome === 'browser') return browserPosition();
  if (outcome === 'silent') return new Promise(() => {});

  if (outcome.afterMs) await pause(outcome.afterMs);
  if ('error' in outcome) throw new Error(outcome.error);
  const { latitude, longitude, accuracy = EXACT_METRES } = outcome;
  return { latitude, longitude, accuracy };
}

function browserPosition() {
  return new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      ({ message }) => reject(new Error(message)),
      { maximumAge: 0, enableHighAccuracy: true },
    );
  });
}
