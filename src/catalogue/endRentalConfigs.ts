import type { RentalHardware } from '@/services/records';

import type { EndRentalConfig } from './endRental.types';
import { isKeyOf, normalizeIHardware, resolveHardwareMatch } from './matchHardware';
import * as returns from './returns';

/** How each product is returned. */
export const endRentalConfigs = {
  kayak: returns.defaultEndRentalConfigv2,

  'axa lock': returns.axaLockV1,
  'axa lock v2': returns.axaLockV2,
  'kingmeter bike': returns.kingMeter,
  'acton nexus (bike)': returns.scooter,
  'oc32 omni lock (bike)': returns.scooter,
  'omni no cable': returns.omniNoCable,
  'omni obl2': returns.omniObl2,
  'omni oc32': returns.omniObl2,
  'omni ogb1': returns.omniObl2,
  'on bike share lock': returns.onBikeShareLock,
  'acton m pro': returns.scooter,
  'okai scooter': returns.scooter,

  'bike room': returns.bikeRoom,
  'noke hd padlock': returns.nokePadLock,
  swing: returns.swingEnd,
  't-handle lock': returns.thandle,
  'onbike lock': returns.thandle,
  'triteq controller board': returns.thandle,
  'velkaro controller board': returns.thandle,

  cornhole: returns.cornholeEndRentalConfig,
  'table tennis': returns.tableTenisEndRentalConfig,
  'bocce ball': returns.bocceBallEndRentalConfig,
  'disc golf': returns.discGoldEndRentalConfig,
  volleyball: returns.volleyballEndRentalConfig,
  pickleball: returns.pickleballEndRentalConfig,
  putting: returns.puttinEndRentalConfig,
} satisfies Record<Lowercase<string>, EndRentalConfig>;

export type EndRentalProduct = keyof typeof endRentalConfigs;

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
