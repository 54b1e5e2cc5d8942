import type { Hardware } from '@/services/records';

import { isKeyOf, normalizeHardware, resolveHardwareMatch } from './matchHardware';
import { startRentalConfigs } from './products';
import * as starts from './starts';

export { startRentalConfigs };

export function getStartRentalConfig(productName: string | null | undefined) {
  const name = productName?.toLowerCase() ?? '';
  return isKeyOf(startRentalConfigs, name)
    ? startRentalConfigs[name]
    : starts.kayakStartRentalConfig;
}

export function getStartRentalConfigByHardware(hardware: Hardware) {
  return startRentalConfigs[getHardwareProductToStartRentalConfig(hardware)];
}

/** The hardware's key in `startRentalConfigs`. What is not in the catalogue counts as a kayak. */
export function getHardwareProductToStartRentalConfig(hardware: Hardware) {
  return matchProduct(hardware).matchedKey ?? 'kayak';
}

/** Empty if the lock has no vendor id, null if the hardware is not in the catalogue. */
export function getHardwareVendorIdToStartRentalConfig(hardware: Hardware) {
  const { matchedKey, vendorId } = matchProduct(hardware);
  return matchedKey ? vendorId : null;
}

export function getHardwareMacAddressToUse(hardware: Hardware) {
  return matchProduct(hardware).mac;
}

function matchProduct(hardware: Hardware) {
  return resolveHardwareMatch(startRentalConfigs, normalizeHardware(hardware));
}
