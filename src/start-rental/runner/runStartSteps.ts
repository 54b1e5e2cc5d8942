import { router } from 'expo-router';

import type { UnlockStep } from '@/catalogue/startRental.types';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { startRentalCheckRoute, type StartRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { pause } from '@/services/pause';
import { goHome } from '@/shell/goHome';

import { requestRental } from './requestRental';
import type { StartCallbacks, StartRun, StartServices } from './startRun.types';
import { unlockByServer, unlockOverBluetooth } from './unlockUnit';

/** The first request waits until the screen has slid in, so that the animation does not stutter. */
const SLIDE_IN_MS = 300;
const PREPARE_MS = 1_000;
const READY_SHOWN_MS = 1_000;

/**
 * Starts a rental and unlocks its unit, in the steps that the catalogue lists for the hardware. Ends at
 * the first step that fails. Returns a function that stops it.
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
  await pause(SLIDE_IN_MS);
  for (const step of getStartRentalConfig(params.hardware_product_name).unlockingProcess.steps) {
    if (run.isStopped) return;
    callbacks.onState(step.state);
    const mayGoOn = await stepActions[step.action](run, step);
    if (!mayGoOn) return;
  }
  if (!run.isStopped) callbacks.onDone(() => openNextScreen(run));
}

/** Each resolves with whether the next step may run. */
const stepActions: Record<
  UnlockStep['action'],
  (run: StartRun, step: UnlockStep) => boolean | Promise<boolean>
> = {
  prepare,
  startRental: requestRental,
  unlockHardware: unlockByServer,
  connectBluetooth: unlockOverBluetooth,
  unlockHardwareNoke: run => openStepUnlockScreen(run, '/noke/startRental/[id]'),
  unlockHardwareSwing: run => openStepUnlockScreen(run, '/swing/startRental/[id]'),
  complete: showReady,
};

async function prepare(_run: StartRun, { timeout }: UnlockStep) {
  await pause(timeout || PREPARE_MS);
  return true;
}

/** Hands over to the screen where the rider unlocks step by step. */
function openStepUnlockScreen(
  { params, rental, callbacks }: StartRun,
  pathname: '/noke/startRental/[id]' | '/swing/startRental/[id]',
) {
  callbacks.onDone(() =>
    router.replace({ pathname, params: { id: params.hardware_id, rentalIdPhoto: rental?.id } }),
  );
  return false;
}

async function showReady() {
  await pause(READY_SHOWN_MS);
  return true;
}

function openNextScreen({ params, rental }: StartRun) {
  const { hardware_id, hardware_product_name: hardware_type, user_id } = params;
  const rental_id = rental?.id;
  void Analytics.track('Rental Process Completed', {
    hardware_type,
    hardware_id,
    user_id,
    rental_id,
  });
  if (getStartRentalConfig(hardware_type).skipsStartCheck) goHome();
  else startRentalCheckRoute.open({ rental_id: rental_id ?? '', hardware_type });
}
