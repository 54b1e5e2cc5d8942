import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { getEndRentalConfigByHardware } from '@/catalogue/endRentalConfigs';
import { stepsInOrder } from '@/catalogue/stepParts';
import type { RentalHardware } from '@/services/records';

/** Of the bike's return only what locks it: the ring, then the cable. */
export function lockingStepsOf(hardware: RentalHardware): EndRentalConfig {
  const { steps, ...config } = getEndRentalConfigByHardware(hardware);
  return stepsInOrder(
    steps.filter(({ props }) => props?.remindsToLock),
    config,
  );
}
