import { router } from 'expo-router';

import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { startRentalCheckRoute, type StartRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { pause } from '@/services/pause';
import { isRecent } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';

import { requestRental } from './requestRental';
import type { StartCallbacks, StartRun, StartServices } from './startRun.types';
import { unlockByServer, unlockOverBluetooth } from './unlockUnit';

/** The first request waits until the screen has slid in, so that the animation does not stutter. */
const SLIDE_IN_MS = 300;

/**
 * Starts a rental and unlocks the unit, step by step as `startRentalConfigs` lists for the product. Returns
 * a function that stops this.
 */
export function runStartSteps(
  params: StartRentalParams,
  services: StartServices,
  callbacks: StartCallbacks,
) {
  const begunAt = Date.now();
  const run: StartRun = { params, services, callbacks, begunAt, isStopped: false, stopLock() {} };
  void runSteps(run);

  return () => {
    run.isStopped = true;
    run.stopLock();
  };
}

async function runSteps(run: StartRun) {
  const { params, callbacks } = run;
  const { steps } = getStartRentalConfig(params.hardware_product_name).unlockingProcess;
  await pause(SLIDE_IN_MS);

  for (const { state, action, timeout } of steps) {
    if (run.isStopped) return;
    callbacks.onState(state);
    switch (action) {
      case 'prepare':
      case 'complete':
        await pause(timeout);
        break;
      case 'startRental':
        run.rental = await requestRental(run);
        if (!run.rental) return;
        break;
      case 'unlockHardware':
        if (!(await unlockByServer(run))) return;
        break;
      case 'connectBluetooth':
        await unlockOverBluetooth(run);
        break;
      case 'unlockHardwareNoke':
        callbacks.onDone(() => openStepUnlockScreen(run, '/noke/startRental/[id]'));
        return;
      case 'unlockHardwareSwing':
        callbacks.onDone(() => openStepUnlockScreen(run, '/swing/startRental/[id]'));
        return;
    }
  }
  if (!run.isStopped) callbacks.onDone(() => openNextScreen(run));
}

function openStepUnlockScreen(
  { params, rental }: StartRun,
  pathname: '/noke/startRental/[id]' | '/swing/startRental/[id]',
) {
  router.replace({ pathname, params: { id: params.hardware_id, rentalIdPhoto: rental?.id } });
}

function openNextScreen({ params, rental, begunAt }: StartRun) {
  const { hardware_id, hardware_product_name: hardware_type, user_id } = params;
  const rental_id = rental?.id;
  void Analytics.track('Rental Process Completed', {
    hardware_type,
    hardware_id,
    user_id,
    rental_id,
  });
  // If the phone slept since the press, the ride may be over: too late for the check, which can make the
  // rental free.
  if (getStartRentalConfig(hardware_type).skipsStartCheck || !isRecent(begunAt)) goHome();
  else startRentalCheckRoute.open({ rental_id: rental_id ?? '', hardware_type });
}
