import { request, requestMultiple } from 'react-native-permissions';

import { position } from '@/services/position/position';

import { phonePermissions } from './phonePermissions';

jest.mock('react-native-permissions', () => ({
  request: jest.fn(async () => 'granted'),
  requestMultiple: jest.fn(),
}));
jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getForegroundPermissionsAsync: async () => ({ granted: true, android: { accuracy: 'coarse' } }),
}));

const approximateOnly = {
  'android.permission.ACCESS_FINE_LOCATION': 'denied',
  'android.permission.ACCESS_COARSE_LOCATION': 'granted',
} as Awaited<ReturnType<typeof requestMultiple>>;

test('a rider who allows only the approximate location has not allowed location', async () => {
  expect([await position.isAllowed(), await position.isExact()]).toEqual([true, false]);
  jest.mocked(requestMultiple).mockResolvedValue(approximateOnly);

  expect(await phonePermissions.ask(['location'])).toEqual({ location: 'denied' });
  expect(requestMultiple).toHaveBeenCalledWith([
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ]);
});

test('riders read why before the system asks for their location in the background', async () => {
  expect(await phonePermissions.askForBackgroundLocation()).toBe('granted');
  expect(request).toHaveBeenCalledWith(
    'android.permission.ACCESS_BACKGROUND_LOCATION',
    expect.objectContaining({ message: expect.stringMatching(/^Velkaro collects location data/) }),
  );
});

test('riders see one system prompt at a time', async () => {
  const answers: string[] = [];
  jest.mocked(requestMultiple).mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 20));
    answers.push('first');
    return approximateOnly;
  });
  const first = phonePermissions.ask(['location']);
  await position.askPermission();
  answers.push('second');
  await first;
  expect(answers).toEqual(['first', 'second']);
});
