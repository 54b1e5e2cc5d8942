import { afterOtherPrompts, onScreensClosed } from '@/services/app-state';
import { position } from '@/services/position';
import { storedKeys } from '@/services/storage/storedKeys';
import { withTimeout } from '@/services/withTimeout';

import { geolocationLibrary } from './geolocationLibrary';
import { identityHeaders, type TrackedRider } from './locationUpload';
import type { AccuracyMode } from './presets';
import { trackingConfig } from './trackingConfig';

// The library's `start` may never settle, and later prompts, such as for Bluetooth, must not wait for it:
// https://github.com/transistorsoft/cordova-background-geolocation-lt/issues/1179
const START_TIMEOUT_MS = 60_000;

/** The rider whose positions the library uploads. Undefined until this run of the app has configured it. */
let configuredFor: string | undefined;

// Together with the screens, the library loses its event listeners, until it is configured again.
onScreensClosed(() => {
  configuredFor = undefined;
});

const identityOf = ({ phone, userToken }: TrackedRider) => `${phone}:${userToken}`;

export const isConfiguredFor = (rider: TrackedRider) => configuredFor === identityOf(rider);

/** Replaces the library's whole configuration, and starts it unless it already runs. */
export async function configureAndStart(mode: AccuracyMode, rider: TrackedRider) {
  const library = geolocationLibrary();
  const deviceToken = await storedKeys.deviceToken.read();

  const { http } = await library.getState();
  if (http?.headers?.['user-name'] !== rider.phone) {
    // Delete another rider's unsent positions, which would be uploaded as this rider's.
    await library.stop();
    await library.destroyLocations();
  }

  const config = trackingConfig(mode, rider, deviceToken);
  await library.reset(config);
  const { enabled } = await library.ready(config);
  configuredFor = identityOf(rider);
  // On iPhones, `start` may ask the rider for access to the location "always".
  if (!enabled) await afterOtherPrompts(() => withTimeout(library.start(), START_TIMEOUT_MS));
}

/**
 * Tells the library that the rider moves. With access only "while using the app", it cannot notice in the
 * background that a rider goes on after a rest. `changePace` interrupts a running `getCurrentPosition`:
 * https://github.com/transistorsoft/react-native-background-geolocation/issues/2016
 */
export async function markRiderAsMoving() {
  try {
    const library = geolocationLibrary();
    const { enabled, isMoving } = await library.getState();
    if (enabled && !isMoving) await library.changePace(true);
  } catch {
    // Fails if the rider has just left the app. The next return to the app calls this again.
  }
}

/** After a sign-out: stops tracking, and deletes the rider's credentials from the library. */
export async function endTracking() {
  configuredFor = undefined;
  const library = geolocationLibrary();
  if ((await library.getState()).enabled) await library.stop();
  // The next rider may have signed in and configured the library meanwhile.
  if (configuredFor) return;
  const headers = { Authorization: '', ...identityHeaders({ phone: '', userToken: '' }) };
  await library.reset({ http: { url: '', headers } });
}

/**
 * Continues the tracking that an earlier run of the app has started, now for this rider, or ends it if
 * nobody is signed in or the location is no longer allowed. Returns whether tracking runs.
 */
export async function resumeOrEndTracking(mode: AccuracyMode, rider: TrackedRider) {
  const library = geolocationLibrary();
  const { enabled } = await library.getState();
  if (!enabled) return false;
  if (!rider.userToken) {
    await endTracking();
    return false;
  }
  // Without the permission, the library stays enabled but records nothing.
  if (!(await position.isAllowed())) {
    await library.stop();
    return false;
  }
  if (!isConfiguredFor(rider)) await configureAndStart(mode, rider);
  void markRiderAsMoving();
  return true;
}
