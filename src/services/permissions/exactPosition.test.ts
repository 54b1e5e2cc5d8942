import { requestLocationAccuracy } from 'react-native-permissions';

import { position } from '@/services/position';

import { ensureExactPosition } from './locationPermission';

jest.mock('@/services/analytics/Analytics');
jest.mock('react-native-permissions', () => ({
  checkMultiple: async () => ({ 'ios.permission.LOCATION_WHEN_IN_USE': 'granted' }),
  requestLocationAccuracy: jest.fn(),
}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: true, ios: { accuracy: 'reduced' } }),
}));

test.each([
  { answer: 'full', success: true, result: { status: 'granted' } },
  { answer: 'reduced', success: false, result: { status: 'limited', isApproximate: true } },
] as const)('an iPhone that shares its $answer position counts as $result.status', async row => {
  expect(await position.isExact()).toBe(false);
  jest.mocked(requestLocationAccuracy).mockResolvedValue(row.answer);
  const { success, result } = await ensureExactPosition();
  expect({ success, result }).toMatchObject({ success: row.success, result: row.result });
});
