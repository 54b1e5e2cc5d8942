import type { StepLockAction } from '@/catalogue/endRental.types';
import { getHardwareMacAddressToUse } from '@/catalogue/endRentalConfigs';
import type { RentalHardware } from '@/services/records';

/** The MAC addresses known for a step's lock. Either may be empty. */
export type LockAddress = {
  /** Looked up by the screen, for example for a bike room's lock. Used instead of `hardwareMac`. */
  resolvedMac: string;
  /** Empty for ring locks: the phone finds them by their vendor id. */
  hardwareMac: string;
};

export function lockAddressOf(
  lock: StepLockAction | undefined,
  hardware: RentalHardware,
  resolvedMac = '',
): LockAddress {
  const needsMac = lock && 'kind' in lock;
  return { resolvedMac, hardwareMac: needsMac ? getHardwareMacAddressToUse(hardware) : '' };
}

export const macOf = ({ resolvedMac, hardwareMac }: LockAddress) => resolvedMac || hardwareMac;
