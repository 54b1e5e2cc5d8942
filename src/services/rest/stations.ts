import type { Sent, Station } from '@/services/records';
import { request } from '@/services/request';

import { baseUserUrl, fetchOptionsV2 } from './setB';

/** The stations that the rider can use, in `message`. A failure's text starts with its kind. */
export async function getStations(phone: string, token: string) {
  try {
    const { ok, json } = await request(
      `${baseUserUrl}/station/userstations/`,
      fetchOptionsV2(phone, token, 'GET'),
    );
    if (!ok) throw new Error(json<{ message?: string }>().message);
    return json<Sent<{ message: Station[] }>>();
  } catch (error) {
    throw new Error(String(error), { cause: error });
  }
}
