import { i18n } from '@/localisation';
import { describeDevice } from '@/services/device/describeDevice';
import { getToken, makeid } from '@/services/device/deviceId';
import { settings } from '@/services/settings';

/** The facts about this phone that every sign-in and sign-up request carries. */
export async function describeSignInDevice() {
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
