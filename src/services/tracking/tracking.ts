import { afterOtherPrompts } from '@/services/app-state';
import { inTime } from '@/services/inTime';
import { storedKeys } from '@/services/storage/storedKeys';

import { locationKit } from './locationKit';
import { identityHeaders, type TrackedRider } from './locationUpload';
import type { AccuracyMode } from './presets';
import { trackingConfig } from './trackingConfig';

/** A start without an end must not keep the prompts waiting that a lock needs. */
const LONGEST_START_MS = 60_000;

/** Whose positions the kit uploads, as far as this run of the app has told it. */
let configuredFor: string | undefined;

const identityOf = ({ phone, userToken }: TrackedRider) => `${phone}:${userToken}`;

/** What the kit stores it also uploads, as whoever it was configured for last. */
export const uploadsAs = (rider: TrackedRider) => configuredFor === identityOf(rider);

/** Replaces the kit's whole configuration and starts it unless it runs already. */
export async function configureAndStart(mode: AccuracyMode, rider: TrackedRider) {
  const kit = locationKit();
  const deviceToken = await storedKeys.deviceToken.read();

  const { http } = await kit.getState();
  if (http?.headers?.['user-name'] !== rider.phone) {
    // What another rider left unsent must not go out under this one's name.
    await kit.stop();
    await kit.destroyLocations();
  }

  const config = trackingConfig(mode, rider, deviceToken);
  await kit.reset(config);
  const { enabled } = await kit.ready(config);
  configuredFor = identityOf(rider);
  // It may ask the rider to allow their position at all times.
  if (!enabled) await afterOtherPrompts(() => inTime(kit.start(), LONGEST_START_MS));
}

/**
 * The kit starts at rest, and rests again after a stop. With access only "while using the app" it
 * cannot wake up in a pocket, so it has to be told while the app is open that the rider moves.
 * That breaks off a reading of the position, if there is one.
 */
export async function expectMovement() {
  try {
    const kit = locationKit();
    const { enabled, isMoving } = await kit.getState();
    if (enabled && !isMoving) await kit.changePace(true);
  } catch {
    // It refuses when the rider has left the app already. The next return tells it again.
  }
}

/** Nobody is followed once they have signed out, and the kit keeps no sign-in of theirs. */
export async function endTracking() {
  configuredFor = undefined;
  const kit = locationKit();
  if ((await kit.getState()).enabled) await kit.stop();
  // The next rider may have been quicker.
  if (configuredFor) return;
  const headers = { Authorization: '', ...identityHeaders({ phone: '', userToken: '' }) };
  await kit.reset({ http: { url: '', headers } });
}

/**
 * Whether tracking runs. One that outlived the last run of the app is taken over: the kit reports
 * to this run, and uploads as this rider. Without a rider it ends.
 */
export async function takeOverTracking(mode: AccuracyMode, rider: TrackedRider) {
  const { enabled } = await locationKit().getState();
  if (!enabled) return false;
  if (!rider.userToken) {
    await endTracking();
    return false;
  }
  if (!uploadsAs(rider)) await configureAndStart(mode, rider);
  void expectMovement();
  return true;
}
