import type { RideLock } from '@/catalogue/endRental.types';
import {
  getEndRentalConfig,
  getHardwareMacAddressToUse,
  getHardwareProductToEndRentalConfig,
  getHardwareSupportsBluetooth,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import type { RentalHardware } from '@/services/records';

type StepScreen = NonNullable<ReturnType<typeof getHardwareSupportsBluetooth>['urlCustomFlow']>;

/** How a unit's lock is opened during a ride. */
export type LockKind =
  /** Opened over Bluetooth, with the lock's MAC address alone. */
  | { type: 'macAddress'; handler: RideLock; mac: string }
  /** Opened on the same screen as at the start of the rental. */
  | { type: 'stepScreen'; path: StepScreen }
  /** Opened over Bluetooth, with keys from the server. */
  | { type: 'serverKeys'; hardwareType: string; vendorId: string }
  /** Opened by the server. */
  | { type: 'server' };
/** Opened on a ride screen of its own, `AxaV2MidRental`. */
type AxaLock = { type: 'axa' };

/** `roomMac`: for a bike rack, the MAC address of the lock on the door of its room. */
export function lockKindOf(hardware: RentalHardware, roomMac?: string): LockKind | AxaLock {
  if (roomMac) return { type: 'macAddress', handler: 'velkaro', mac: roomMac };

  const hardwareType = getHardwareProductToEndRentalConfig(hardware);
  const { requiresBluetooth, urlCustomFlow } = getHardwareSupportsBluetooth(hardware);
  if (urlCustomFlow) return { type: 'stepScreen', path: urlCustomFlow };

  const { bleHandler } = getStartRentalConfig(hardwareType).unlockingProcess;
  const { rideLock = bleHandler } = getEndRentalConfig(hardwareType);
  if (rideLock === 'axa') return { type: 'axa' };
  if (rideLock) {
    return { type: 'macAddress', handler: rideLock, mac: getHardwareMacAddressToUse(hardware) };
  }
  if (!requiresBluetooth) return { type: 'server' };
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware) ?? '';
  return { type: 'serverKeys', hardwareType, vendorId };
}
