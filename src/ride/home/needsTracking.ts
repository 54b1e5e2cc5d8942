import type { RentalSystem } from '@/services/records';

/** Whether any of the systems needs the rider's location. Undefined while a system that may is loading. */
export function needsTracking(systems: readonly (RentalSystem | undefined)[]) {
  if (systems.some(system => system?.use_user_device_gps === true)) return true;
  return systems.includes(undefined) ? undefined : false;
}
