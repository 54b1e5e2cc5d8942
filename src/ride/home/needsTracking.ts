import type { RentalSystem } from '@/services/records';

/** Undefined while a system that may ask for it has not answered. */
export function needsTracking(systems: readonly (RentalSystem | undefined)[]) {
  if (systems.some(system => system?.use_user_device_gps === true)) return true;
  return systems.includes(undefined) ? undefined : false;
}
