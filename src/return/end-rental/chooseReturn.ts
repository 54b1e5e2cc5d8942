import type { EndRentalConfig } from '@/catalogue/endRental.types';
import {
  deepCloneConfig,
  getEndRentalConfig,
  getEndRentalConfigByHardware,
  getHardwareProductToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { isBikeRack } from '@/catalogue/matchHardware';
import { axaLockBleFailure, axaLockUnheard } from '@/catalogue/returns';
import { getStartRentalConfig, startRentalConfigs } from '@/catalogue/startRentalConfigs';
import type { RentalHardware } from '@/services/records';

/** Known by a part of their names. The catalogue has no row for the last. */
const lockers = [
  ...Object.keys(startRentalConfigs).filter(name => getStartRentalConfig(name).isLocker),
  'bike locker',
];

type Circumstances = {
  /** The lock has not opened at the start. */
  bleUnlockFailed?: boolean;
  /** Or it has, and nobody heard it. */
  mayHaveOpened?: boolean;
  hasVoucher?: boolean;
  /** The rider comes from the check of the hull, or has reported its damage before. */
  isHullChecked?: boolean;
  /** The system does not want to see the returned unit. */
  withoutPhoto?: boolean;
  /** The Bluetooth address of the lock of the room that the bike's rack stands in. */
  bikeRoomMac?: string;
};

/** The steps that return the hardware, and the name that the camera's texts go by. */
export function chooseReturn(hardware: RentalHardware, circumstances: Circumstances) {
  const { config, product } = choose(hardware, circumstances);
  const { hasVoucher, isHullChecked, withoutPhoto } = circumstances;
  const steps = config.steps
    .filter(({ componentType }) => componentType !== 'photo' || !withoutPhoto)
    .map(step => ({
      ...step,
      preCompleted: step.preCompleted || (step.componentType === 'voucher' && hasVoucher),
      alreadyDone: step.checksHull && isHullChecked,
    }));
  return { config: { ...config, steps }, product };
}

function choose(
  hardware: RentalHardware,
  { bleUnlockFailed, mayHaveOpened, bikeRoomMac }: Circumstances,
): { config: EndRentalConfig; product: string } {
  const isRack = isBikeRack(hardware.hardware_product_name);
  const product = getHardwareProductToEndRentalConfig(hardware);

  if (bleUnlockFailed) {
    return isLocker(hardware)
      ? { config: { initialState: '', steps: [] }, product: isRack ? 'bike room' : product }
      : { config: deepCloneConfig(axaLockBleFailure), product };
  }
  if (isRack && bikeRoomMac) {
    return { config: deepCloneConfig(getEndRentalConfig('bike room')), product: 'bike room' };
  }
  const config = getEndRentalConfigByHardware(hardware);
  const hasRing = config.steps.some(({ lock }) => lock?.does === 'close ring');
  return { config: mayHaveOpened && hasRing ? axaLockUnheard : config, product };
}

/** Whether the rider's things may be behind its door. */
function isLocker({ hardware_product_name }: RentalHardware) {
  const name = hardware_product_name?.toLowerCase() ?? '';
  return isBikeRack(name) || lockers.some(part => name.includes(part));
}
