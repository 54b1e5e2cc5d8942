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

test("in the open app, the phone shows the app's own notifications, but hides the server's messages", async () => {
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

test("listeners for messages hear only the server's", () => {
  const heard = jest.fn();
  notifications.onMessage(heard);
  const report = expo.addNotificationReceivedListener.mock.lastCall?.[0];
  for (const one of [ownNotice, lasting, fromServer]) report?.(one);
  expect(heard.mock.calls).toEqual([
    [{ id: 'N1', title: 'Come back', body: 'Soon', data: { route: '/wallet' } }],
  ]);
});

test('the notification that launched the app is returned only once', async () => {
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

test('a lasting notification is posted silently, with its own id and channel', async () => {
  await notifications.show({ title: '', body: '', id: 'R1', channelId: 'ride', isLasting: true });
  await notifications.show({ title: '', body: '' });
  expect(expo.scheduleNotificationAsync.mock.calls).toMatchObject([
    [{ identifier: 'R1', content: { sticky: true, sound: false }, trigger: { channelId: 'ride' } }],
    [{ identifier: undefined, content: { sound: true, priority: 'high' }, trigger: null }],
  ]);
});

test('a delayed notification is left to the phone, since the timers of an app in the background stop', async () => {
  await notifications.show({ title: '', body: '', id: 'R1', afterMs: 30_000 });
  const trigger = { type: 'timeInterval', seconds: 30 };
  expect(expo.scheduleNotificationAsync.mock.lastCall).toMatchObject([{ trigger }]);
});
