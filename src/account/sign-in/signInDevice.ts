import { i18n } from '@/localisation';
import { describeDevice } from '@/services/device/describeDevice';
import { getToken, makeid } from '@/services/device/deviceId';
import { settings } from '@/services/settings';

/** What every step of signing in tells the server about this phone. */
export async function signInDevice() {
  const { deviceType, ...device } = await describeDevice();
  return {
    deviceId: (await getToken()) || makeid(),
    deviceType,
    language: i18n.language,
    ...device,
    carrier: device.carrier || 'unknown',
    whiteLabelId: settings.VELKARO_VEXO_PARTNER_ID,
  };
}
