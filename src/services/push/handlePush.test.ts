import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { registerDevice } from '@/services/rest';
import { storedKeys } from '@/services/storage/storedKeys';

import { handlePush } from './handlePush';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/rest');
jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('./notifications', () => jest.requireActual('./notifications.web'));

const rider = { phone: '+43123', userToken: 'T1' };
const message = { id: 'M1', title: 'Come back', body: 'Soon', data: { route: '/wallet' } };
const open = jest.fn();
let stop: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  simulatedPhone.reset();
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

async function start(as = rider) {
  stop = handlePush(as, open);
  await jest.advanceTimersByTimeAsync(0);
}

test('a tap that the phone reports twice opens its screen once, but a later tap opens it again', async () => {
  simulatedPhone.script({ startedBy: message });
  await start();
  simulatedPhone.openPush(message);
  expect(open).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledWith('/wallet');

  await jest.advanceTimersByTimeAsync(3_000);
  simulatedPhone.openPush(message);
  expect(open).toHaveBeenCalledTimes(2);
});

test('a message that has launched the app opens nothing when a later launch reports it again', async () => {
  for (const id of ['M4', 'M4', 'M5']) {
    simulatedPhone.script({ startedBy: { ...message, id } });
    await start();
    stop();
    await jest.advanceTimersByTimeAsync(3_000);
  }
  expect(open).toHaveBeenCalledTimes(2);
});

test('a message that arrives in the open app is shown once, and a tap on it opens its target', async () => {
  await start();
  // A second dashboard, with the map, may be open over a unit's screen.
  const stopSecond = handlePush(rider, open);
  simulatedPhone.receivePush({ ...message, id: 'M2' });
  simulatedPhone.receivePush({ ...message, id: 'M2' });
  simulatedPhone.receivePush({ id: 'M3', data: {} });
  await jest.advanceTimersByTimeAsync(0);
  stopSecond();

  const [first, second] = simulatedPhone.state.notifications;
  expect(first).toMatchObject({ title: 'Come back', body: 'Soon' });
  expect(second).toMatchObject({
    title: 'New Notification',
    body: 'You have a new message',
  });
  expect(simulatedPhone.state.notifications).toHaveLength(2);

  simulatedPhone.tapNotification(first?.id);
  expect(open).toHaveBeenCalledWith('/wallet');
});

test('a phone that may not show notifications is registered, too, but only once', async () => {
  simulatedPhone.script({ permissions: { notifications: 'blocked' } });
  await start({ ...rider, userToken: 'T2' });
  stop();
  await start({ ...rider, userToken: 'T2' });
  expect(simulatedPhone.state.channels).toEqual([]);
  expect(registerDevice).toHaveBeenCalledTimes(1);
  expect(registerDevice).toHaveBeenCalledWith(
    '+43123',
    'T2',
    expect.objectContaining({ deviceType: 1, deviceToken: 'simulated-push-token' }),
  );
});

test('while nobody is signed in, the push token is stored, but not sent to the server', async () => {
  simulatedPhone.script({ pushToken: 'new-token' });
  await start({ phone: '', userToken: '' });
  expect(registerDevice).not.toHaveBeenCalled();
  expect(await storedKeys.deviceToken.read()).toBe('new-token');
});
