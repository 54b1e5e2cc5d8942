import { inTime } from '@/services/inTime';
import type { Sent, Station } from '@/services/records';

import { baseUserUrl, fetchOptionsV2 } from './setB';

/** The stations that the rider can use, in `message`. */
export async function getStations(phone: string, token: string) {
  const response = await inTime(
    fetch(`${baseUserUrl}/station/userstations/`, fetchOptionsV2(phone, token, 'GET')),
  );
  const answer: unknown = await response.json();
  if (!response.ok) throw new Error((answer as { message?: string }).message);
  return answer as Sent<{ message: Station[] }>;
}
