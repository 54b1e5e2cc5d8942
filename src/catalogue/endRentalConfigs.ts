import type { RentalHardware } from '@/services/records';

import type { EndRentalConfig } from './endRental.types';
import { isKeyOf, normalizeIHardware, resolveHardwareMatch } from './matchHardware';
import { endRentalConfigs } from './products';
import * as returns from './returns';

export { endRentalConfigs };

export type EndRentalProduct = keyof typeof endRentalConfigs;

export const isLawnGame = (productName: string) =>
  getEndRentalConfig(productName).isLawnGame ?? false;

/** The table's own entry, which must not be changed. */
export function getEndRentalConfig(productName: string | null | undefined) {
  const name = productName?.toLowerCase() ?? '';
  return isKeyOf(endRentalConfigs, name) ? endRentalConfigs[name] : returns.defaultEndRentalConfig;
}

/** A copy that can be changed. */
export function getEndRentalConfigByHardware(hardware: RentalHardware) {
  const { matchedKey } = match(hardware);
  return deepCloneConfig(
    matchedKey ? endRentalConfigs[matchedKey] : returns.defaultEndRentalConfig,
  );
}

export function getHardwareProductToEndRentalConfig(hardware: RentalHardware) {
  return match(hardware).matchedKey ?? 'kayak';
}

/** Empty where the lock has none, null where the catalogue does not know the hardware. */
export function getHardwareVendorIdToEndRentalConfig(hardware: RentalHardware) {
  const { matchedKey, vendorId } = match(hardware);
  return matchedKey && vendorId;
}

export function getHardwareMacAddressToUse(hardware: RentalHardware) {
  return match(hardware).mac;
}

/** How the hardware is locked and, during the rental, opened. */
export function getHardwareSupportsBluetooth(hardware: RentalHardware) {
  const { matchedKey } = match(hardware);
  const config = matchedKey && endRentalConfigs[matchedKey];
  return {
    requiresBluetooth: config?.lockingProcess === 'bluetooth',
    customUnlockFlow: config?.customUnlockFlow ?? false,
    urlCustomFlow: config?.urlCustomFlow,
  };
}

function match(hardware: RentalHardware) {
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
