import type { EndRentalConfig, StepId } from '@/catalogue/endRental.types';
import { getEndRentalConfigByHardware } from '@/catalogue/endRentalConfigs';
import type { RentalHardware } from '@/services/records';

const dependsOn: Partial<Record<StepId, StepId[]>> = { ringLock: [], cableLock: ['ringLock'] };

/** Of the bike's return only what locks it: the ring, then the cable. */
export function lockingStepsOf(hardware: RentalHardware): EndRentalConfig {
  const config = getEndRentalConfigByHardware(hardware);
  return {
    ...config,
    steps: config.steps
      .filter(({ id }) => id in dependsOn)
      .map(step => ({ ...step, dependsOn: dependsOn[step.id] })),
  };
}
