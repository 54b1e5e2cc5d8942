import type { Sent, Station } from '@/services/records';
import { request } from '@/services/request';

import { baseUserUrl, fetchOptionsV2 } from './setB';

/** The stations that the rider can use, in `message`. */
export async function getStations(phone: string, token: string) {
  const { ok, json } = await request(
    `${baseUserUrl}/station/userstations/`,
    fetchOptionsV2(phone, token, 'GET'),
  );
  if (!ok) throw new Error(json<{ message?: string }>().message);
  return json<Sent<{ message: Station[] }>>();
}
