import { hasServicesEnabledAsync } from 'expo-location';

import { ensureExactPosition, ensureRentalPermissions } from './locationPermission';

const mockAnswers = async () => ({ 'ios.permission.LOCATION_WHEN_IN_USE': 'blocked' });
jest.mock('@/services/analytics/Analytics');
jest.mock('react-native-permissions', () => ({
  checkMultiple: () => mockAnswers(),
  requestMultiple: () => mockAnswers(),
}));
jest.mock('expo-location', () => ({
  hasServicesEnabledAsync: jest.fn(),
  getForegroundPermissionsAsync: async () => ({ granted: false }),
}));

test.each([
  {
    services: 'off',
    isOn: false,
    message: 'Location services must be enabled to use this feature',
  },
  { services: 'on', isOn: true, message: undefined },
])('an iPhone with location services $services is told from one that refuses', async row => {
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(row.isOn);
  for (const ensure of [ensureRentalPermissions, ensureExactPosition]) {
    const { success, result } = await ensure();
    expect([success, result.status, result.message]).toEqual([false, 'blocked', row.message]);
  }
});
