import * as expo from 'expo-notifications';

import { afterOtherPrompts } from '@/services/app-state';
import { brand } from '@/theme/brand';

import type { Notifications, PushMessage } from './notifications.types';

expo.setNotificationHandler({ handleNotification: choosePresentation });

/**
 * How the phone shows a notification that arrives in the open app. Messages from the server stay hidden:
 * `handlePush` posts them again as the app's own.
 */
async function choosePresentation({ request }: expo.Notification) {
  const isShown = !isFromServer(request);
  const isHeard = isShown && Boolean(request.content.sound);
  return {
    shouldShowBanner: isHeard,
    shouldShowList: isShown,
    shouldPlaySound: isHeard,
    shouldSetBadge: isHeard,
  };
}

export const notifications: Notifications = {
  isAllowed: async () => (await expo.getPermissionsAsync()).granted,
  askPermission: () =>
    afterOtherPrompts(async () => (await expo.requestPermissionsAsync()).granted),

  async createChannel({ id, isQuiet, ...channel }) {
    const { HIGH, LOW } = expo.AndroidImportance;
    const quiet = { importance: LOW, sound: null };
    // Without `sound`, the default one plays. With "default", expo-notifications 57 logs a missing file.
    const loud = { importance: HIGH, vibrationPattern: [0, 250, 250, 250], lightColor: brand.navy };
    await expo.setNotificationChannelAsync(id, { ...channel, ...(isQuiet ? quiet : loud) });
  },

  pushToken: async () => String((await expo.getDevicePushTokenAsync()).data),

  onMessage(listener) {
    const subscription = expo.addNotificationReceivedListener(({ request }) => {
      if (isFromServer(request)) listener(toPushMessage(request));
    });
    return () => subscription.remove();
  },

  onTap(listener) {
    const subscription = expo.addNotificationResponseReceivedListener(({ notification }) => {
      expo.clearLastNotificationResponse();
      listener(toPushMessage(notification.request));
    });
    return () => subscription.remove();
  },

  async takeLaunchNotification() {
    const request = expo.getLastNotificationResponse()?.notification.request;
    if (!request) return;
    expo.clearLastNotificationResponse();
    return { ...toPushMessage(request), isFromServer: isFromServer(request) };
  },

  show: ({ id, title, body, data, channelId, isLasting, afterMs }) =>
    expo.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data,
        sound: !isLasting,
        priority: isLasting ? 'low' : 'high',
        sticky: isLasting,
        autoDismiss: !isLasting,
      },
      trigger: toTrigger(channelId, afterMs),
    }),

  async remove(id) {
    await expo.cancelScheduledNotificationAsync(id);
    await expo.dismissNotificationAsync(id);
  },

  shownIds: async () =>
    (await expo.getPresentedNotificationsAsync()).map(({ request }) => request.identifier),
};

function toTrigger(channelId?: string, afterMs?: number): expo.NotificationTriggerInput {
  if (!afterMs) return channelId ? { channelId } : null;
  const type = expo.SchedulableTriggerInputTypes.TIME_INTERVAL;
  return { type, seconds: afterMs / 1_000, channelId };
}

const isFromServer = ({ trigger }: expo.NotificationRequest) =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

function toPushMessage(request: expo.NotificationRequest): PushMessage {
  const { identifier: id, content, trigger } = request;
  // On iPhones, the server's data is in the trigger. `getPushTarget` reads it from `data.payload`, and its
  // `route` from `data.route`.
  const sent = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const data = { ...(sent && { payload: sent }), ...sent, ...content.data };
  return { id, title: content.title, body: content.body, data };
}
