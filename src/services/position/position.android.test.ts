import { getCurrentPositionAsync, type LocationObject } from 'expo-location';

import { position } from './position';

jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  getCurrentPositionAsync: jest.fn(),
}));

test('a rider who declines positioning by networks is found by GPS, without another prompt', async () => {
  const here = { latitude: 47, longitude: 15, accuracy: 8 };
  jest
    .mocked(getCurrentPositionAsync)
    .mockRejectedValueOnce({ code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' })
    .mockResolvedValueOnce({ coords: here } as LocationObject);

  expect(await position.current()).toEqual(here);
  expect(getCurrentPositionAsync).toHaveBeenLastCalledWith({
    accuracy: 4,
    mayShowUserSettingsDialog: false,
  });
});
