import type { Hardware } from '@/services/records';

import { isKeyOf, normalizeHardware, resolveHardwareMatch } from './matchHardware';
import type { StartRentalConfig } from './startRental.types';
import * as starts from './starts';

/** How the rental of each product starts. The entries must not be changed. */
export const startRentalConfigs = {
  kayak: starts.kayakStartRentalConfig,

  'axa lock': starts.axaLockStartRentalConfig,
  'axa lock v2': starts.axaLockV2StartRentalConfig,
  'kingmeter bike': starts.kingmeterStartRentalConfig,
  'acton nexus (bike)': starts.serverUnlockStartRentalConfig,
  'oc32 omni lock (bike)': starts.serverUnlockStartRentalConfig,
  'omni obl2': starts.omniStartRentalConfig,
  'omni oc32': starts.omniStartRentalConfig,
  'omni ogb1': starts.omniStartRentalConfig,
  'on-bike lock': starts.onBikeLockStartRentalConfig,
  'on bike share lock': starts.onBikeLockStartRentalConfig,
  'acton m pro': starts.serverUnlockStartRentalConfig,
  'okai scooter': starts.serverUnlockStartRentalConfig,

  'bike room': starts.controllerBoardStartRentalConfig,
  'noke hd padlock': starts.nokeStartRentalConfig,
  swing: starts.swingStartRentalConfig,
  't-handle': starts.controllerBoardStartRentalConfig,
  'triteq controller board': starts.controllerBoardStartRentalConfig,
  'velkaro controller board': starts.controllerBoardStartRentalConfig,

  cornhole: starts.kayakStartRentalConfig,
  'table tennis': starts.kayakStartRentalConfig,
  'bocce ball': starts.kayakStartRentalConfig,
  'disc golf': starts.kayakStartRentalConfig,
  volleyball: starts.kayakStartRentalConfig,
  pickleball: starts.kayakStartRentalConfig,
  putting: starts.kayakStartRentalConfig,
} satisfies Record<Lowercase<string>, StartRentalConfig>;

export type StartRentalProduct = keyof typeof startRentalConfigs;

export function getStartRentalConfig(productName: string | null | undefined) {
  const name = productName?.toLowerCase() ?? '';
  return isKeyOf(startRentalConfigs, name)
    ? startRentalConfigs[name]
    : starts.kayakStartRentalConfig;
}

export function getStartRentalConfigByHardware(hardware: Hardware) {
  return startRentalConfigs[getHardwareProductToStartRentalConfig(hardware)];
}

export function getHardwareProductToStartRentalConfig(hardware: Hardware) {
  return match(hardware).matchedKey ?? 'kayak';
}

/** Empty where the lock has none, null where the catalogue does not know the hardware. */
export function getHardwareVendorIdToStartRentalConfig(hardware: Hardware) {
  const { matchedKey, vendorId } = match(hardware);
  return matchedKey && vendorId;
}

export function getHardwareMacAddressToUse(hardware: Hardware) {
  return match(hardware).mac;
}

function match(hardware: Hardware) {
  return resolveHardwareMatch(startRentalConfigs, normalizeHardware(hardware));
}
