import type { RentalSystem } from '@/services/records';

/** Whether any system needs the rider's position. Undefined if that depends on a system that still loads. */
export function needsTracking(systems: readonly (RentalSystem | undefined)[]) {
  if (systems.some(system => system?.use_user_device_gps === true)) return true;
  return systems.includes(undefined) ? undefined : false;
}
