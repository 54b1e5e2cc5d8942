import { i18n } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import type { PushDeviceRecord, SetupIntent, UserMetadata } from '@/services/records';
import { request } from '@/services/request';

import { basicAuthorization } from './jsonOptions';
import { baseUserUrl, fetchOptionsV2 } from './restA';

/** The record of the rider who is signing in. */
export async function getUserInfo(
  phone: string,
  token: string,
  language?: string,
): Promise<UserMetadata> {
  const { ok, status, json } = await request(
    `${baseUserUrl}/user/`,
    fetchOptionsV2(phone, token, 'GET', undefined, undefined, language),
  );
  const { message } = json<{ message?: UserMetadata | string | null }>();
  // After an error, `message` is its text instead of the record.
  if (typeof message === 'string' && message) throw new Error(message);
  if (!ok) throw new Error(`The server sent no user record (status ${status})`);
  return typeof message === 'object' && message ? message : {};
}

/** Lets the server send push messages to this phone. */
export async function registerDevice(phone: string, token: string, device: PushDeviceRecord) {
  const { ok } = await request(`${baseUserUrl}/user/updatedeviceid`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      Authorization: basicAuthorization(phone, token),
    },
    body: JSON.stringify(device),
  });
  if (!ok) throw new Error('Failed to update device token');
}

/** Undefined if the server refuses. */
export async function getSetupIntent(phone: string, token: string) {
  try {
    const { json } = await request(
      `${baseUserUrl}/billing/setupintent`,
      fetchOptionsV2(phone, token, 'POST', undefined, undefined, i18n.language),
    );
    const answer = json<{ status?: number; message?: SetupIntent }>();
    if (answer.status === 200) return answer.message;
    trackSetupWarning(JSON.stringify(answer));
  } catch (error) {
    trackSetupWarning(error);
    throw error;
  }
}

function trackSetupWarning(reason: unknown) {
  void Analytics.track('Payment Card Setup Warning', failureDetails(reason));
}
