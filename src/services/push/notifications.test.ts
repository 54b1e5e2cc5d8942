import * as ExpoNotifications from 'expo-notifications';

import { getPushTarget } from './getPushTarget';
import { notifications } from './notifications';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));

test('a reminder that was tapped on an iPhone leads to its rental', async () => {
  // All that the server sent is in the trigger.
  const payload = { aps: { category: 'rental_end_by' }, data: '{"rental":{"id":"R1"}}' };
  const request = { content: { data: null }, trigger: { type: 'push', payload } };
  jest.mocked(ExpoNotifications.getLastNotificationResponse).mockReturnValue({
    notification: { request },
  } as unknown as ExpoNotifications.NotificationResponse);

  const tapped = await notifications.takeLaunchNotification();
  expect(getPushTarget(tapped?.data ?? {})).toBe('/rentalDetails/active/R1?fromNotification=true');
});
