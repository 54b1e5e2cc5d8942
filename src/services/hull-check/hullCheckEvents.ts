import { Analytics } from '@/services/analytics';
import type { PendingHullCheck } from '@/services/storage/storedKeys';

export function trackRedirect({ rentalId }: PendingHullCheck, path: string) {
  const event = { rental_id: rentalId, from_path: path };
  void Analytics.track('force_navigate_to_damage_report', event);
}

export function trackExpiredCheck({ rentalId, type }: PendingHullCheck, hours: number) {
  const event = { rental_id: rentalId, type, hours_elapsed: hours };
  void Analytics.track('damage_report_expired', event);
}

export function trackStoredCheck({ rentalId, hardwareProductName, type }: PendingHullCheck) {
  const event = { rental_id: rentalId, hardware_product_name: hardwareProductName, type };
  void Analytics.track('damage_report_pending_saved', event);
}

export function trackRequiredCheck({ rentalId, hardwareProductName }: PendingHullCheck) {
  const event = { rental_id: rentalId, hardware_product_name: hardwareProductName };
  void Analytics.track('rental_requires_damage_report', event);
}

export function trackCompletedCheck({ rentalId, type }: PendingHullCheck) {
  void Analytics.track('damage_report_completed_from_recovery', { rental_id: rentalId, type });
}
