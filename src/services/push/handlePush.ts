import { Analytics, failureDetails } from '@/services/analytics';
import { describeDevice } from '@/services/device/describeDevice';
import { device } from '@/services/device/device';
import { registerDevice } from '@/services/rest';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

import { createRepeatFilter } from './createRepeatFilter';
import { getPushTarget } from './getPushTarget';
import { notifications } from './notifications';
import type { PushMessage } from './notifications.types';

type Rider = { phone: string; userToken: string };

/** After a launch, the router needs a moment before it can open the target of the app's own notifications. */
const LAUNCH_DELAY_MS = 1_000;

// Shared by all handlers: a second dashboard, and with it a second handler, may be open over the first.
const isRepeat = createRepeatFilter();
let lastRegistered = '';

const channels = [
  { id: 'rental', name: 'Rental Notifications', description: 'Notifications about rentals' },
  { id: 'account', name: 'Account Notifications', description: 'Notifications about your account' },
];

/** Registers the phone for push messages, shows them, and opens their targets. Returns a function to stop. */
export function handlePush(rider: Rider, open: (target: string) => void) {
  let isStopped = false;

  function openTarget(tapped: PushMessage) {
    if (isStopped || !Object.keys(tapped.data).length || isRepeat(tapped)) return;
    const target = getPushTarget(tapped.data);
    if (target) open(target);
  }

  const stopMessages = notifications.onMessage(message => {
    if (!isRepeat(message)) void showMessage(message);
  });
  const stopTaps = notifications.onTap(openTarget);

  async function openLaunchTarget() {
    const tapped = await notifications.takeLaunchNotification();
    if (!tapped || (await hasLaunchedBefore(tapped))) return;
    setTimeout(() => openTarget(tapped), tapped.isFromServer ? 0 : LAUNCH_DELAY_MS);
  }

  // The rider hears of no failure here. Those that matter are tracked where they happen.
  void openLaunchTarget().catch(() => {});
  void createChannels().catch(() => {});
  void registerForPush(rider).catch(() => {});

  return () => {
    isStopped = true;
    stopMessages();
    stopTaps();
  };
}

/** Android may report the server's message that launched the app once more at the next launch. */
async function hasLaunchedBefore({ id, isFromServer }: PushMessage & { isFromServer: boolean }) {
  if (!id || !isFromServer) return false;
  const last = await storedKeys.startingMessage.read().catch(() => undefined);
  if (last === id) return true;
  await storedKeys.startingMessage.write(id).catch(() => {});
  return false;
}

async function createChannels() {
  const mayNotify = (await notifications.isAllowed()) || (await notifications.askPermission());
  if (!mayNotify) return;
  for (const channel of channels) await notifications.createChannel(channel);
}

async function registerForPush(rider: Rider) {
  const token = await notifications.pushToken();
  await trackToken(token);
  await storeToken(token);
  if (rider.phone && rider.userToken) await sendTokenToServer(token, rider);
}

async function trackToken(deviceToken: string) {
  void Analytics.track('Device Token', {
    platform: 'android',
    deviceToken,
    deviceId: await device.id().catch(() => undefined),
    whiteLabelId: settings.VELKARO_VEXO_PARTNER_ID,
  });
}

async function storeToken(deviceToken: string) {
  try {
    await storedKeys.deviceToken.write(deviceToken);
  } catch (error) {
    void Analytics.track('Device Token Save Error', failureDetails(error));
  }
}

async function sendTokenToServer(deviceToken: string, { phone, userToken }: Rider) {
  const registration = [phone, userToken, deviceToken].join();
  if (registration === lastRegistered) return;

  try {
    await registerDevice(phone, userToken, {
      ...(await describeDevice()),
      deviceToken,
      whiteLabelId: settings.VELKARO_VEXO_PARTNER_ID,
    });
    lastRegistered = registration;
  } catch (error) {
    void Analytics.track('Device Token Update Error', failureDetails(error));
  }
}

/** Posts the message as a notification. It carries the message's data, so that a tap opens its target. */
async function showMessage({ title, body, data }: PushMessage) {
  try {
    await notifications.show({
      title: textOf(data.title) || title || 'New Notification',
      body: textOf(data.body) || body || 'You have a new message',
      data,
    });
  } catch (error) {
    void Analytics.track('Notification Display Error', failureDetails(error));
  }
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
