import { Analytics, failureDetails } from '@/services/analytics';
import { describeDevice } from '@/services/device/describeDevice';
import { device } from '@/services/device/device';
import { registerDevice } from '@/services/rest';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

import { notifications } from './notifications';

export type PushRider = { phone: string; userToken: string };

/** Avoids registering the same rider and token again when another dashboard opens. */
let lastRegistration = '';

export async function registerForPush(rider: PushRider) {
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

async function sendTokenToServer(deviceToken: string, { phone, userToken }: PushRider) {
  const registration = [phone, userToken, deviceToken].join();
  if (registration === lastRegistration) return;

  try {
    await registerDevice(phone, userToken, {
      ...(await describeDevice()),
      deviceToken,
      whiteLabelId: settings.VELKARO_VEXO_PARTNER_ID,
    });
    lastRegistration = registration;
  } catch (error) {
    void Analytics.track('Device Token Update Error', failureDetails(error));
  }
}
