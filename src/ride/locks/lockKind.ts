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

/** How a unit is opened in the middle of a ride. */
export type LockKind =
  | { by: 'address'; lock: RideLock; mac: string }
  /** On the screen that opened it at the start. */
  | { by: 'steps'; path: StepScreen }
  | { by: 'keys'; hardwareType: string; vendorId: string }
  | { by: 'server' };
/** These tell whether they are open, on a screen of their own. */
type TellingLock = { by: 'axa' };

/** `roomMac` is the address of the lock of the room that a bike rack is in. */
export function lockKindOf(hardware: RentalHardware, roomMac?: string): LockKind | TellingLock {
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
