import type { FromServer, Station } from '@/services/records';
import { request } from '@/services/request';

import { baseUserUrl, fetchOptionsV2 } from './restB';

/** The stations that the rider can use, in `message`. Error texts start with the error's name. */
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
