import type { RentalHardware } from '@/services/records';

import type { EndRentalConfig } from './endRental.types';
import { isKeyOf, normalizeIHardware, resolveHardwareMatch } from './matchHardware';
import { endRentalConfigs } from './products';
import { defaultEndRentalConfig } from './returns';

export { endRentalConfigs };

export type EndRentalProduct = keyof typeof endRentalConfigs;

export const isLawnGame = (productName: string) =>
  getEndRentalConfig(productName).isLawnGame ?? false;

/** Returns the shared config itself: copy it with `deepCloneConfig` before you change it. */
export function getEndRentalConfig(productName: string | null | undefined) {
  const name = productName?.toLowerCase() ?? '';
  return isKeyOf(endRentalConfigs, name) ? endRentalConfigs[name] : defaultEndRentalConfig;
}

/** Returns a copy, which the caller may change. */
export function getEndRentalConfigByHardware(hardware: RentalHardware) {
  const { matchedKey } = matchProduct(hardware);
  return deepCloneConfig(matchedKey ? endRentalConfigs[matchedKey] : defaultEndRentalConfig);
}

/** The hardware's key in `endRentalConfigs`. What is not in the catalogue counts as a kayak. */
export function getHardwareProductToEndRentalConfig(hardware: RentalHardware) {
  return matchProduct(hardware).matchedKey ?? 'kayak';
}

/** Empty if the lock has no vendor id, null if the hardware is not in the catalogue. */
export function getHardwareVendorIdToEndRentalConfig(hardware: RentalHardware) {
  const { matchedKey, vendorId } = matchProduct(hardware);
  return matchedKey ? vendorId : null;
}

export function getHardwareMacAddressToUse(hardware: RentalHardware) {
  return matchProduct(hardware).mac;
}

/** Whether the hardware is locked over Bluetooth, and which screen opens it during the rental. */
export function getHardwareSupportsBluetooth(hardware: RentalHardware) {
  const { matchedKey } = matchProduct(hardware);
  const config = matchedKey && endRentalConfigs[matchedKey];
  return {
    requiresBluetooth: config?.lockingProcess === 'bluetooth',
    customUnlockFlow: config?.customUnlockFlow ?? false,
    urlCustomFlow: config?.urlCustomFlow,
  };
}

function matchProduct(hardware: RentalHardware) {
  return resolveHardwareMatch(endRentalConfigs, normalizeIHardware(hardware));
}

export function deepCloneConfig(config: EndRentalConfig): EndRentalConfig {
  return {
    ...config,
    steps: config.steps.map(step => ({
      ...step,
      dependsOn: step.dependsOn && [...step.dependsOn],
      props: step.props && { ...step.props },
    })),
  };
}
