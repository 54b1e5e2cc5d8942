import { Analytics, failureDetails } from '@/services/analytics';
import { signedOutUser } from '@/services/auth/SessionUser';
import { readStoredUser } from '@/services/auth/storedUser';
import { storedKeys } from '@/services/storage/storedKeys';

import { identityHeaders, LOCATION_ADDRESS, UPLOAD_TIMEOUT_MS } from './locationUpload';

export type HeadlessEvent = { name: string; params?: { sample?: boolean } };

/**
 * While the app is closed, tells the server which phone and rider a position comes from. The geolocation
 * library uploads the position itself. Never throws: otherwise Android would keep the app awake.
 */
export async function locationHeadlessTask({ name, params }: HeadlessEvent) {
  if (name !== 'location' || params?.sample) return;

  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), UPLOAD_TIMEOUT_MS);
  try {
    const deviceToken = await storedKeys.deviceToken.read();
    const rider = (await readStoredUser()) ?? signedOutUser;
    await fetch(LOCATION_ADDRESS, {
      method: 'POST',
      headers: identityHeaders(rider, deviceToken),
      signal: timeout.signal,
    });
  } catch (error) {
    void Analytics.track('Headless Task Error', failureDetails(error));
  } finally {
    clearTimeout(timer);
  }
}
