import { AppRegistry, NativeModules } from 'react-native';

import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Secure storage may still hold a token when nobody is signed in.
jest.mock('expo-secure-store', () => ({ getItemAsync: async () => 'T1' }));
jest.mock('@/services/analytics/Analytics');

const finishHeadlessTask = jest.fn();
NativeModules.RNBackgroundGeolocation = {
  finishHeadlessTask,
  addListener() {},
  removeListeners() {},
};
const send = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
const register = jest.spyOn(AppRegistry, 'registerHeadlessTask');

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.fetch = send.mockResolvedValue(new Response());
});

/** Android looks a task up by its name, and calls it with the geolocation library's event. */
function lastRegistered() {
  const [name, provider] = register.mock.lastCall ?? [];
  return { name, run: provider?.() as (event: object) => Promise<void> };
}

require('./registerHeadlessTask');
const { name, run } = lastRegistered();

test('the task works as if the geolocation library had registered it', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  require('react-native-background-geolocation').default.registerHeadlessTask(async () => {});
  const byLibrary = lastRegistered();
  expect(name).toBe(byLibrary.name);

  const event = { name: 'heartbeat', params: {}, _transistorHeadlessTaskId: 7 };
  await run({ ...event });
  await byLibrary.run({ ...event });
  expect(finishHeadlessTask.mock.calls).toEqual([[7], [7]]);
  expect(send).not.toHaveBeenCalled();
});

test.each([
  ['the signed-in rider', { phone: '+43123', metadata: {} }, '+43123', 'T1'],
  ['nobody after a sign-out', '' as const, '', ''],
])('while the app is closed, the server hears of a fix by %s', async (_, user, phone, token) => {
  // Not written to the storage: its mock would return null for the empty text.
  jest.spyOn(storedKeys.user, 'read').mockResolvedValue(user);
  await storedKeys.deviceToken.write('push');
  await run({ name: 'location', params: { sample: true } });
  await run({ name: 'location', params: {} });

  expect(send.mock.calls).toEqual([
    [
      `${settings.API_URL}/api/location`,
      {
        method: 'POST',
        headers: {
          'Content-Type': 'application/json',
          'device-id': 'push',
          'user-name': phone,
          'user-token': token,
        },
        signal: expect.anything(),
      },
    ],
  ]);
});
