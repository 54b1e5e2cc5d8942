import * as ExpoNotifications from 'expo-notifications';

import { notifications } from './notifications';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  SchedulableTriggerInputTypes: { TIME_INTERVAL: 'timeInterval' },
}));

const expo = jest.mocked(ExpoNotifications);

const notification = (trigger: object | null, sound: 'default' | null = 'default') =>
  ({
    date: 0,
    request: {
      identifier: 'N1',
      content: { title: 'Come back', body: 'Soon', sound, data: { route: '/wallet' } },
      trigger,
    },
  }) as unknown as ExpoNotifications.Notification;

const fromServer = notification({ type: 'push' });
const ownNotice = notification(null);
const lasting = notification({ channelId: 'ongoing-rental' }, null);

test('in the open app the phone shows what the app posts, and lasting notices quietly', async () => {
  notifications.onMessage(() => {});
  const handler = expo.setNotificationHandler.mock.lastCall?.[0];
  const shown = async (one: ExpoNotifications.Notification) => {
    const how = await handler?.handleNotification(one);
    return [how?.shouldShowList, how?.shouldShowBanner, how?.shouldPlaySound];
  };
  expect(await shown(fromServer)).toEqual([false, false, false]);
  expect(await shown(ownNotice)).toEqual([true, true, true]);
  expect(await shown(lasting)).toEqual([true, false, false]);
});

test("only the server's messages count as messages", () => {
  const heard = jest.fn();
  notifications.onMessage(heard);
  const report = expo.addNotificationReceivedListener.mock.lastCall?.[0];
  for (const one of [ownNotice, lasting, fromServer]) report?.(one);
  expect(heard.mock.calls).toEqual([
    [{ id: 'N1', title: 'Come back', body: 'Soon', data: { route: '/wallet' } }],
  ]);
});

test('the tap that started the app is told and forgotten', async () => {
  expo.getLastNotificationResponse.mockReturnValueOnce({
    notification: fromServer,
    actionIdentifier: '',
  });
  expect(await notifications.takeLaunchNotification()).toMatchObject({
    id: 'N1',
    isFromServer: true,
  });
  expect(expo.clearLastNotificationResponse).toHaveBeenCalledTimes(1);
  expect(await notifications.takeLaunchNotification()).toBeUndefined();
});

test('a lasting notice keeps its id and its channel, a message has neither', async () => {
  await notifications.show({ title: '', body: '', id: 'R1', channelId: 'ride', isLasting: true });
  await notifications.show({ title: '', body: '' });
  expect(expo.scheduleNotificationAsync.mock.calls).toMatchObject([
    [{ identifier: 'R1', content: { sticky: true, sound: false }, trigger: { channelId: 'ride' } }],
    [{ identifier: undefined, content: { sound: true, priority: 'high' }, trigger: null }],
  ]);
});

test('what comes later is left to the phone, which stops the timers of an app that is put away', async () => {
  await notifications.show({ title: '', body: '', id: 'R1', afterMs: 30_000 });
  const trigger = { type: 'timeInterval', seconds: 30 };
  expect(expo.scheduleNotificationAsync.mock.lastCall).toMatchObject([{ trigger }]);
});
