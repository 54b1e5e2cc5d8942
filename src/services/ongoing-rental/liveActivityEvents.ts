import { Analytics, failureText } from '@/services/analytics';
import { device } from '@/services/device/device';
import type { Rental } from '@/services/records';

import type { LiveActivityParams } from './rentalParams';

/** The first Android with notification channels. */
const MINIMUM_API_LEVEL = 26;

const STALE_AFTER_MS = 300_000;

const errorTypes = {
  'Live Activity Start Exception': 'start_failed',
  'Live Activity Update Exception': 'update_failed',
  'Live Activity Interval Update Failed': 'interval_error',
  'Live Activity Stop Exception': 'stop_failed',
} as const;

type Ids = { rental_id: string; activity_id?: string; reason?: string };

export function trackFailure(name: keyof typeof errorTypes, ids: Ids, error: unknown) {
  const { rental_id, activity_id } = ids;
  void Analytics.track(name, { ...ids, ...textAndStack(error) });
  void Analytics.trackLiveActivityError(
    rental_id,
    activity_id,
    errorTypes[name],
    failureText(error),
  );
}

export function trackProcessingError(rentalId: string, error: unknown) {
  const event = { rental_id: rentalId, ...textAndStack(error) };
  void Analytics.track('Live Activity Processing Error', event);
}

const textAndStack = (error: unknown) => ({
  error_message: failureText(error),
  error_stack: error instanceof Error ? error.stack : undefined,
});

/** Tells analytics if the notification of a rental has not been updated for five minutes. */
export function trackIfStale(rentalId: string, activityId: string, lastUpdate: Date) {
  const ageMs = Date.now() - lastUpdate.getTime();
  if (ageMs <= STALE_AFTER_MS) return;
  const updatedAt = lastUpdate.toISOString();
  void Analytics.trackLiveActivityStaleDetected(rentalId, activityId, updatedAt, ageMs);
}

/** Returns whether this phone can show the notifications. On Android, also tracks the check. */
export function checkLiveActivitySupport() {
  const { apiLevel } = device;
  // Not on iPhones, which have no API level: each update would light up the screen.
  if (apiLevel === undefined) return false;

  const facts = {
    platform: 'android',
    os_version: apiLevel,
    android_version: device.osVersion ?? apiLevel,
    model: device.model ?? 'unknown',
    brand: device.brand ?? 'unknown',
    manufacturer: device.manufacturer ?? 'unknown',
  } as const;
  void Analytics.track('Live Activity System Check', { status: 'checking', ...facts });
  if (apiLevel >= MINIMUM_API_LEVEL) return true;

  void Analytics.trackLiveActivityError(
    'system_check',
    undefined,
    'conversion_failed',
    `Android API level ${apiLevel} is below minimum requirement of ${MINIMUM_API_LEVEL} (Android 8.0)`,
    facts,
  );
  return false;
}

export function trackUnreadableRental(rental: Rental, activityId?: string) {
  void Analytics.trackLiveActivityError(
    rental.id,
    activityId,
    'conversion_failed',
    `Failed to convert rental to Live Activity params${activityId ? ' during update' : ''}`,
    { rental },
  );
}

export function trackStartAttempt(params: LiveActivityParams) {
  void Analytics.track('Live Activity Start Attempt', {
    rental_id: params.rentalId,
    device_type: params.deviceType,
    device_number: params.deviceNumber,
    start_time: params.startTime.toISOString(),
    return_time: params.returnTime.toISOString(),
    ...phoneFacts(),
  });
}

export function trackRefusedStart(rentalId: string, message: string) {
  void Analytics.track('Live Activity Start Failed', {
    rental_id: rentalId,
    error_message: message,
    ...phoneFacts(),
    // Despite its name, true if notifications are not enabled.
    is_activities_enabled: message.includes('not enabled'),
    is_not_available: message.includes('not available'),
  });
  void Analytics.trackLiveActivityError(rentalId, undefined, 'start_failed', message);
}

const phoneFacts = () =>
  ({
    platform: 'android',
    os_version: device.apiLevel,
    device_model: device.model ?? 'unknown',
  }) as const;
