import type { FromServer, Station } from '@/services/records';
import { request } from '@/services/request';

import { baseUserUrl, fetchOptionsV2 } from './restB';

/** Resolves to the server's answer, whose `message` lists the stations that the rider can use. */
export async function getStations(phone: string, token: string) {
  try {
    const { ok, json } = await request(
      `${baseUserUrl}/station/userstations/`,
      fetchOptionsV2(phone, token, 'GET'),
    );
    if (!ok) throw new Error(json<{ message?: string }>().message);
    return json<FromServer<{ message: Station[] }>>();
  } catch (error) {
    throw new Error(String(error), { cause: error });
  }
}
