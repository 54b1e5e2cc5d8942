import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { getEndRentalConfigByHardware } from '@/catalogue/endRentalConfigs';
import { stepsInOrder } from '@/catalogue/stepParts';
import type { RentalHardware } from '@/services/records';

/** Those steps of the bike's return that lock it: first the ring lock, then the cable. */
export function lockingStepsOf(hardware: RentalHardware): EndRentalConfig {
  const { steps, ...config } = getEndRentalConfigByHardware(hardware);
  return stepsInOrder(
    steps.filter(({ props }) => props?.remindsToLock),
    config,
  );
}
