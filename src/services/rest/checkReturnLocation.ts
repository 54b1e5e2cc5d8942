import { Analytics, failureText } from '@/services/analytics';
import type { LatLng, LocationCheckResult } from '@/services/records';
import { request } from '@/services/request';

import { baseUrlV6, createQueryParameters, fetchOptionsV2 } from './restA';

export async function checkReturnLocation(
  phone: string,
  token: string,
  rentalId: string,
  { latitude, longitude }: LatLng,
  language: string,
) {
  try {
    const { ok, status, json } = await request(
      `${baseUrlV6}/rental/${encodeURIComponent(rentalId)}/location-check?${createQueryParameters({ latitude, longitude })}`,
      fetchOptionsV2(phone, token, 'GET', undefined, undefined, language),
    );
    const answer = json<LocationCheckResult>();
    const { gps_source, station, error_message, in_service_zone } = answer;
    void Analytics.track('Location Check Result', {
      rental_id: rentalId,
      status,
      gps_source,
      station,
      error_message,
      in_service_zone,
    });
    if (!ok && answer.error_description) throw new Error(answer.error_description);
    // The toast shows a general text for a TypeError. This message is only for analytics.
    if (!ok) throw new TypeError(JSON.stringify(answer));
    return answer;
  } catch (error) {
    void Analytics.track('Location Check Error', {
      rental_id: rentalId,
      error_message: failureText(error),
    });
    throw error;
  }
}
