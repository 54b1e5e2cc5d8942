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
  /** Over Bluetooth, with the lock's MAC address alone. */
  | { by: 'address'; lock: RideLock; mac: string }
  /** On the screen that also opened it at the start of the rental. */
  | { by: 'steps'; path: StepScreen }
  /** Over Bluetooth, with keys from the server. */
  | { by: 'keys'; hardwareType: string; vendorId: string }
  /** By the server, without Bluetooth. */
  | { by: 'server' };
/** Has a screen of its own, `AxaV2MidRental`. */
type AxaLock = { by: 'axa' };

/** `roomMac` is for a bike rack: the MAC address of the lock on its room's door. */
export function lockKindOf(hardware: RentalHardware, roomMac?: string): LockKind | AxaLock {
  if (roomMac) return { by: 'address', lock: 'velkaro', mac: roomMac };

  const hardwareType = getHardwareProductToEndRentalConfig(hardware);
  const { requiresBluetooth, urlCustomFlow } = getHardwareSupportsBluetooth(hardware);
  if (urlCustomFlow) return { by: 'steps', path: urlCustomFlow };

  const { bleHandler } = getStartRentalConfig(hardwareType).unlockingProcess;
  const { rideLock = bleHandler } = getEndRentalConfig(hardwareType);
  if (rideLock === 'axa') return { by: 'axa' };
  if (rideLock) {
    return { by: 'address', lock: rideLock, mac: getHardwareMacAddressToUse(hardware) };
  }
  if (!requiresBluetooth) return { by: 'server' };
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware) ?? '';
  return { by: 'keys', hardwareType, vendorId };
}
