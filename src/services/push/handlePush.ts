import { Analytics, failureDetails } from '@/services/analytics';
import { storedKeys } from '@/services/storage/storedKeys';

import { claimMessage } from './claimMessage';
import { getPushTarget } from './getPushTarget';
import { notifications } from './notifications';
import type { PushMessage } from './notifications.types';
import { registerForPush, type PushRider } from './registerForPush';

/** If one of the app's own notifications launched it, the router needs a moment before it opens a screen. */
const LAUNCH_DELAY_MS = 1_000;

const channels = [
  { id: 'rental', name: 'Rental Notifications', description: 'Notifications about rentals' },
  { id: 'account', name: 'Account Notifications', description: 'Notifications about your account' },
];

/** Registers the phone for push messages, shows them, and opens their targets. Returns a function to stop. */
export function handlePush(rider: PushRider, open: (target: string) => void) {
  let isStopped = false;

  function openTarget(tapped: PushMessage) {
    if (isStopped || !Object.keys(tapped.data).length || !claimMessage(tapped)) return;
    const target = getPushTarget(tapped.data);
    if (target) open(target);
  }

  const stopMessages = notifications.onMessage(message => {
    if (claimMessage(message)) void showMessage(message);
  });
  const stopTaps = notifications.onTap(openTarget);

  async function openLaunchTarget() {
    const tapped = await notifications.takeLaunchNotification();
    if (!tapped || !(await claimLaunch(tapped))) return;
    setTimeout(() => openTarget(tapped), tapped.isFromServer ? 0 : LAUNCH_DELAY_MS);
  }

  // The rider is not told if these fail. Failures that matter are tracked where they happen.
  void openLaunchTarget().catch(() => {});
  void askPermissionAndCreateChannels().catch(() => {});
  void registerForPush(rider).catch(() => {});

  return () => {
    isStopped = true;
    stopMessages();
    stopTaps();
  };
}

/**
 * Remembers the push message that launched the app. Returns false if it was known already: on Android,
 * expo-notifications 57 reports it again at later launches (https://github.com/expo/expo/pull/49117).
 */
async function claimLaunch({ id, isFromServer }: PushMessage & { isFromServer: boolean }) {
  if (!id || !isFromServer) return true;
  const last = await storedKeys.startingMessageId.read().catch(() => undefined);
  if (last === id) return false;
  await storedKeys.startingMessageId.write(id).catch(() => {});
  return true;
}

async function askPermissionAndCreateChannels() {
  const mayNotify = (await notifications.isAllowed()) || (await notifications.askPermission());
  if (!mayNotify) return;
  for (const channel of channels) await notifications.createChannel(channel);
}

/** Posts the message as a notification with a new id: `claimMessage` refuses a quick tap on the same id. */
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
