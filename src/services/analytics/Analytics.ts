import { device } from '@/services/device/device';
import { toTitleCase } from '@/services/format/toTitleCase';

import { createAnalyticsClient } from './analyticsClient';
import type { AnalyticsClient } from './analyticsClient.types';
import type {
  EndRentalErrorPhase,
  Events,
  OptionalId,
  LiveActivityErrorType,
  ScreenParams,
  OptionalText,
} from './events';

type Position = { latitude?: number | null; longitude?: number | null };

const APP_NAME = 'Velkaro Vexo App';

let client: Promise<AnalyticsClient> | undefined;

/** Sends analytics events. Callers need not await this or handle errors: sending never rejects. */
export const Analytics = {
  APP_NAME,

  /** Creates the client for the first event. If that fails, the next event tries again. */
  initialize() {
    client ??= createAnalyticsClient().catch((error: unknown) => {
      client = undefined;
      throw error;
    });
    return client;
  },

  async track<Name extends keyof Events>(name: Name, properties: Events[Name]) {
    try {
      const event = { app_name: APP_NAME, app_version: device.appVersion, ...properties };
      (await Analytics.initialize()).track(name, event);
    } catch {
      // The event is lost, which the rider need not know.
    }
  },

  /** Attributes all later events to the rider with this phone number. */
  async identify(phone: OptionalText) {
    const id = phone || 'not_available';
    try {
      await (await Analytics.initialize()).identify(id);
    } catch (error) {
      // oxlint-disable-next-line no-console -- an event about this would not arrive either
      console.log('The analytics service did not take the rider', error);
      return;
    }
    await Analytics.track('App launched', { user_id: id, timestamp: now() });
  },

  trackRentalStarting(
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    { latitude, longitude }: Position,
    user_id: OptionalId,
    system_id: OptionalId,
    membership_id: OptionalId,
    coupon_id: OptionalId,
  ) {
    return Analytics.track('Rental Starting', {
      hardware_id,
      hardware_type,
      latitude,
      longitude,
      user_id,
      system_id,
      membership_id,
      coupon_id,
      timestamp: now(),
    });
  },

  trackRentalStarted(
    rental_id: OptionalId,
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    duration?: number,
  ) {
    return Analytics.track('Rental Started', {
      rental_id,
      hardware_id,
      hardware_type,
      duration,
      timestamp: now(),
    });
  },

  trackPhotoCompression(
    rental_id: OptionalId,
    original_size: number,
    compressed_size: number,
    result: Events['End Rental Photo Compression']['result'],
  ) {
    return Analytics.track('End Rental Photo Compression', {
      rental_id,
      original_size,
      compressed_size,
      timestamp: now(),
      result,
    });
  },

  trackRentalStartError(
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    error_message: string,
    error_code?: string,
  ) {
    return Analytics.track('Rental Start Error', {
      hardware_id,
      hardware_type,
      error_message,
      error_code,
      timestamp: now(),
    });
  },

  trackUnlockingHardware(
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    rental_id: OptionalId,
  ) {
    return Analytics.track('Hardware Unlocking', {
      hardware_id,
      hardware_type,
      rental_id,
      timestamp: now(),
    });
  },

  trackHardwareUnlocked(
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    rental_id: OptionalId,
  ) {
    return Analytics.track('Hardware Unlocked', {
      hardware_id,
      hardware_type,
      rental_id,
      timestamp: now(),
    });
  },

  trackUnlockError(
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    rental_id: OptionalId,
    error_message: string,
  ) {
    return Analytics.track('Hardware Unlock Error', {
      hardware_id,
      hardware_type,
      rental_id,
      error_message,
      timestamp: now(),
    });
  },

  trackEndRentalStarted(
    rental_id: OptionalId,
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    duration_seconds: number,
    startPosition?: Position | null,
  ) {
    return Analytics.track('End Rental Process Started', {
      rental_id,
      hardware_id,
      hardware_type,
      duration_seconds,
      latitude: startPosition?.latitude,
      longitude: startPosition?.longitude,
      timestamp: now(),
    });
  },

  trackEndRentalPhotoCapture(rental_id: OptionalId, hardware_id: OptionalId) {
    return Analytics.track('End Rental Photo Captured', {
      rental_id,
      hardware_id,
      timestamp: now(),
    });
  },

  /** Does not send the phone number or the screen, although callers pass them. */
  trackButtonClick(
    label: string,
    _phone: OptionalText,
    _screen: string,
    rental_id: OptionalId,
    hardware_id?: OptionalId,
  ) {
    return Analytics.track(`Button Clicked - ${toTitleCase(label) ?? ''}`, {
      rental_id,
      hardware_id,
      timestamp: now(),
    });
  },

  trackRentalCompleted(
    rental_id: OptionalId,
    hardware_id: OptionalId,
    hardware_type: OptionalText,
    duration_seconds: number,
    amount_charged: number,
    currency: string,
  ) {
    return Analytics.track('Rental Completed', {
      rental_id,
      hardware_id,
      hardware_type,
      duration_seconds,
      amount_charged,
      currency,
      timestamp: now(),
    });
  },

  trackEndRentalError(
    rental_id: OptionalId,
    error_message: string,
    error_phase: EndRentalErrorPhase,
  ) {
    return Analytics.track('End Rental Error', {
      rental_id,
      error_message,
      error_phase,
      timestamp: now(),
    });
  },

  trackRentalRating(rental_id: OptionalId, rating: number) {
    return Analytics.track('Rental Rating Submitted', { rental_id, rating, timestamp: now() });
  },

  trackVoucherError(coupon_code: string, error_message: string, rental_id: OptionalId) {
    return Analytics.track('Voucher Error', {
      rental_id,
      coupon_code,
      error_message,
      timestamp: now(),
    });
  },

  trackScreenView<Page extends keyof ScreenParams>(
    page_name: Page,
    ...[page_params]: ScreenParams[Page]
  ) {
    return Analytics.track('Screen View', { page_name, page_params, timestamp: now() });
  },

  trackLiveActivityError(
    rental_id: OptionalId,
    activity_id: OptionalText,
    error_type: LiveActivityErrorType,
    error_message: string,
    additional_data?: unknown,
  ) {
    return Analytics.track('Live Activity Error', {
      rental_id,
      activity_id,
      error_type,
      error_message,
      additional_data,
      timestamp: now(),
    });
  },

  trackLiveActivityStaleDetected(
    rental_id: OptionalId,
    activity_id: OptionalText,
    last_update_time: string,
    time_since_update_ms: number,
  ) {
    return Analytics.track('Live Activity Stale Detected', {
      rental_id,
      activity_id,
      last_update_time,
      time_since_update_ms,
      timestamp: now(),
    });
  },
};

const now = () => new Date().toISOString();
