import type { EndRentalConfig } from '@/catalogue/endRental.types';
import {
  getEndRentalConfig,
  getEndRentalConfigByHardware,
  getHardwareProductToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { isBikeRack } from '@/catalogue/matchHardware';
import { axaLockBleFailure, axaLockMayHaveOpened } from '@/catalogue/returns';
import { getStartRentalConfig, startRentalConfigs } from '@/catalogue/startRentalConfigs';
import type { RentalHardware } from '@/services/records';

/** A unit whose name contains one of these is a locker. The catalogue has no row for "bike locker". */
const lockerNames = [
  ...Object.keys(startRentalConfigs).filter(name => getStartRentalConfig(name).isLocker),
  'bike locker',
];

type Circumstances = {
  /** The lock did not open at the start of the rental. */
  bleUnlockFailed?: boolean;
  /** The app never heard the lock open, but it may have opened before this return. */
  mayHaveOpened?: boolean;
  hasVoucher?: boolean;
  /** The rider has just checked the kayak's hull, or has reported damage to it before. */
  isHullChecked?: boolean;
  /** The system wants no photo of the returned unit. */
  skipsPhoto?: boolean;
  /** For a bike in a rack: the Bluetooth address of the lock on the door of the rack's room. */
  bikeRoomMac?: string;
};

/** Returns the steps with which this unit is returned, and its key in `endRentalConfigs`. */
export function chooseReturnSteps(hardware: RentalHardware, circumstances: Circumstances) {
  const { config, productKey } = findConfig(hardware, circumstances);
  const { hasVoucher, isHullChecked, skipsPhoto } = circumstances;
  const steps = config.steps
    .filter(({ componentType }) => componentType !== 'photo' || !skipsPhoto)
    .map(step => ({
      ...step,
      preCompleted: step.preCompleted || (step.componentType === 'voucher' && hasVoucher),
      alreadyDone: step.checksHull && isHullChecked,
    }));
  return { config: { ...config, steps }, productKey };
}

function findConfig(
  hardware: RentalHardware,
  { bleUnlockFailed, mayHaveOpened, bikeRoomMac }: Circumstances,
): { config: EndRentalConfig; productKey: string } {
  const isRack = isBikeRack(hardware.hardware_product_name);
  const productKey = getHardwareProductToEndRentalConfig(hardware);

  if (bleUnlockFailed && isLocker(hardware)) {
    // A locker that never opened is empty: there is nothing to do before the rental ends.
    const config: EndRentalConfig = { initialState: '', steps: [] };
    return { config, productKey: isRack ? 'bike room' : productKey };
  }
  if (bleUnlockFailed) return { config: axaLockBleFailure, productKey };
  if (isRack && bikeRoomMac) {
    return { config: getEndRentalConfig('bike room'), productKey: 'bike room' };
  }
  const config = getEndRentalConfigByHardware(hardware);
  const hasRingLock = config.steps.some(({ lock }) => lock?.does === 'close ring');
  return { config: mayHaveOpened && hasRingLock ? axaLockMayHaveOpened : config, productKey };
}

/** Whether riders lock their own things into the unit. */
function isLocker({ hardware_product_name }: RentalHardware) {
  const name = hardware_product_name?.toLowerCase() ?? '';
  return isBikeRack(name) || lockerNames.some(lockerName => name.includes(lockerName));
}
