import { Analytics, failureDetails } from '@/services/analytics';
import { describeDevice } from '@/services/device/describeDevice';
import { device } from '@/services/device/device';
import { registerDevice } from '@/services/rest';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

import { notifications } from './notifications';
import type { PushMessage } from './notifications.types';
import { repeatFilter } from './repeatFilter';
import { whatPushOpens } from './whatPushOpens';

type Rider = { phone: string; userToken: string };

/** The router has to settle before it can follow a notification of the app's own. */
const START_DELAY_MS = 1_000;

/** For all dashboards: the map that a unit's screen opens is on one of its own. */
const isRepeat = repeatFilter();
let lastRegistered = '';

const channels = [
  { id: 'rental', name: 'Rental Notifications', description: 'Notifications about rentals' },
  { id: 'account', name: 'Account Notifications', description: 'Notifications about your account' },
];

/** Registers the phone for push messages, shows them and opens what is tapped. Returns how to stop. */
export function handlePush(rider: Rider, open: (target: string) => void) {
  let isStopped = false;

  function follow(tapped: PushMessage) {
    if (isStopped || !Object.keys(tapped.data).length || isRepeat(tapped)) return;
    const target = whatPushOpens(tapped.data);
    if (target) open(target);
  }

  const stopMessages = notifications.onMessage(message => {
    if (!isRepeat(message)) void show(message);
  });
  const stopTaps = notifications.onTap(follow);

  async function followStartingTap() {
    const tapped = await notifications.startingTap();
    if (tapped && !(await hasStartedBefore(tapped)))
      setTimeout(() => follow(tapped), tapped.isFromServer ? 0 : START_DELAY_MS);
  }

  // Nothing here may trouble the rider: what matters is reported where it fails.
  void followStartingTap().catch(() => {});
  void createChannels().catch(() => {});
  void registerForPush(rider).catch(() => {});

  return () => {
    isStopped = true;
    stopMessages();
    stopTaps();
  };
}

/** At a later start Android may hand over once more the server's message that started the app. */
async function hasStartedBefore({ id, isFromServer }: PushMessage & { isFromServer: boolean }) {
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
  void Analytics.track('Device Token', {
    platform: 'android',
    deviceToken: token,
    deviceId: await device.id().catch(() => undefined),
    whiteLabelId: settings.VELKARO_VEXO_PARTNER_ID,
  });
  await updateToken(token, rider);
}

async function updateToken(deviceToken: string, { phone, userToken }: Rider) {
  try {
    await storedKeys.deviceToken.write(deviceToken);
  } catch (error) {
    void Analytics.track('Device Token Save Error', failureDetails(error));
  }
  const registration = [phone, userToken, deviceToken].join();
  if (!phone || !userToken || registration === lastRegistered) return;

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

/** A tap on what is shown here leads where the message itself would have led. */
async function show({ title, body, data }: PushMessage) {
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
