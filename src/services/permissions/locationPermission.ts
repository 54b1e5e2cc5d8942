import { Analytics, failureDetails } from '@/services/analytics';
import { device } from '@/services/device/device';
import { position } from '@/services/position';

import {
  isEnoughToRide,
  mayPrompt,
  type PermissionResult,
  toPermissionResult,
} from './permissionResult';
import { phonePermissions } from './phonePermissions';
import type { Permission } from './phonePermissions.types';

/** Android 10. Older versions include background location in the location permission. */
const FIRST_API_WITH_BACKGROUND_PERMISSION = 29;

const needsBackgroundPermission = () =>
  (device.apiLevel ?? 0) >= FIRST_API_WITH_BACKGROUND_PERMISSION;

const unavailable = { status: 'unavailable', canAskAgain: false, needsSettings: false } as const;

/** Never shows a prompt. */
export async function checkLocationPermission(withBackground = false): Promise<PermissionResult> {
  const permissions: Permission[] =
    withBackground && needsBackgroundPermission()
      ? ['location', 'backgroundLocation']
      : ['location'];

  try {
    return toPermissionResult(
      await phonePermissions.check(permissions),
      'Background location permission is required for tracking during rentals',
    );
  } catch (error) {
    void Analytics.track('Location Permission Check Error', failureDetails(error));
    return { ...unavailable, message: 'Unable to check location permission' };
  }
}

export async function requestLocationPermission(withBackground = false): Promise<PermissionResult> {
  try {
    await phonePermissions.switchLocationServicesOn();
  } catch {
    return {
      status: 'blocked',
      canAskAgain: false,
      needsSettings: true,
      message: 'Location services must be enabled to use this feature',
    };
  }

  try {
    const answers = await phonePermissions.ask(['location']);
    if (answers.location === 'granted' && withBackground && needsBackgroundPermission()) {
      answers.backgroundLocation = await phonePermissions.askForBackgroundLocation();
    }
    return toPermissionResult(
      answers,
      'Background location is needed to track your rental. Please select "Allow all the time" in settings.',
    );
  } catch (error) {
    void Analytics.track('Location Permission Request Error', failureDetails(error));
    return { ...unavailable, message: 'Unable to request location permission' };
  }
}

/** Call this before tracking a rental or reading the rider's position for it. */
export async function ensureRentalPermissions() {
  const withBackground = true;
  const result = await askForLocationIfUndecided(withBackground);
  return isEnoughToRide(result) ? { success: true, result } : describeRefusal(result);
}

/** Call this before the exact position decides something, such as whether a rental may end here. */
export async function ensureExactPosition() {
  const result = await askForLocationIfUndecided();
  // Parents or an employer have locked the permission: do not treat that as the rider's refusal.
  if (result.status === 'unavailable') return { success: true, result };
  if (result.status !== 'granted') return describeRefusal(result);

  const isExact = await phonePermissions.askForExactPosition().catch(() => false);
  return isExact ? { success: true, result } : describeRefusal({ ...result, status: 'limited' });
}

async function askForLocationIfUndecided(withBackground?: boolean) {
  const known = await checkLocationPermission(withBackground);
  // iPhones answer "blocked" also while location services are off. A request tells which of the two it is,
  // without a prompt.
  const mayBeOff = known.status === 'blocked';
  return mayPrompt(known) || mayBeOff ? requestLocationPermission(withBackground) : known;
}

async function describeRefusal(result: PermissionResult) {
  const isApproximate = await position.isAllowed().catch(() => false);
  return { success: false, result: { ...result, isApproximate } };
}
