import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import type { StartRentalParams } from '@/rental/routes';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { pause } from '@/services/pause';
import { rentalReports } from '@/services/rental-reports';
import { storedKeys } from '@/services/storage/storedKeys';
import { createTimeoutError } from '@/services/withTimeout';

import { openBluetoothLock } from './openBluetoothLock';
import { isRiderStillWaiting } from './rentPress';
import type { StartCallbacks, StartRun } from './startRun.types';

const UNLOCKED_SHOWN_MS = 1_500;

/** Lets the server open the unit. Resolves to whether it did. */
export async function unlockByServer(run: StartRun) {
  const { params, services, callbacks, rental } = run;
  const { hardware_id, hardware_product_name: hardwareType, latitude, longitude } = params;
  const rental_id = rental?.old_id ?? '';
  void Analytics.trackUnlockingHardware(hardware_id, hardwareType, rental_id);
  try {
    // Unlike Bluetooth, the server would open the unit even if the rider has walked away by now.
    if (!isRiderStillWaiting(run.begunAt)) throw createTimeoutError();
    await services.client.unlockOldHardware.mutate({ rental_id, body: { latitude, longitude } });
  } catch (error) {
    trackServerUnlockFailed(run, failureText(error));
    callbacks.onFailure({
      message: 'Unable to unlock the hardware. The rental was created but unlocking failed.',
    });
    return false;
  }
  void Analytics.trackHardwareUnlocked(idInEvents(params), hardwareType, rental?.id);
  recordUnlock(run);
  // The unlocking page says what to do when the lock clicks, so keep it for a moment after that.
  if (getStartRentalConfig(hardwareType).customUnlockingPage) await showUnlocked(callbacks);
  return true;
}

function trackServerUnlockFailed({ params, rental }: StartRun, error: string) {
  const { hardware_product_name: hardware_type } = params;
  const hardware_id = idInEvents(params);
  void Analytics.track('Hardware Unlock Mutation Error', {
    hardware_id,
    hardware_type,
    rental_gid: rental?.id,
    error,
  });
  void Analytics.trackUnlockError(hardware_id, hardware_type, rental?.id, error);
}

const idInEvents = ({ hardware_id, hardware_old_id }: StartRentalParams) =>
  hardware_old_id ?? hardware_id;

/**
 * Opens the lock from the phone. Resolves when the lock is open, which may be some time after a failure.
 */
export async function unlockOverBluetooth(run: StartRun) {
  await new Promise<void>(onOpen => {
    run.stopLock = openBluetoothLock(run, onOpen);
  });
  run.callbacks.onFailureOver();
  recordUnlock(run);
  await showUnlocked(run.callbacks);
}

/** Called before the screen shows "unlocked" for a moment, as the rider may leave it during that time. */
function recordUnlock({ params, services, rental }: StartRun) {
  if (!rental) return;
  void rentalReports.setLockOpened(rental.id, 'ride');
  void services.setRentalCreated({
    rentalId: String(rental.old_id ?? ''),
    rentalGid: rental.id,
    hardwareProductName: params.hardware_product_name,
    hardwareId: params.hardware_id,
    userId: params.user_id ?? '',
    systemId: params.system_id ?? '',
    hardwareNumber: params.hardware_old_id ?? '',
  });
  storeLatestRental(params, rental.id);
}

/** No screen reads this, but it has to stay: see "Names to keep" in CONTRIBUTING.md. */
function storeLatestRental(params: StartRentalParams, rental_id: string) {
  const { hardware_id, hardware_old_id, hardware_product_name, system_id } = params;
  storedKeys.latestRental
    .write({
      id: rental_id,
      hardware: { id: hardware_id, number: hardware_old_id ?? '', hardware_product_name },
      system: { id: system_id ?? '' },
      status: 'active',
      isNew: true,
    })
    .catch((error: unknown) => {
      void Analytics.track('Rental Data Store Error', { rental_id, ...failureDetails(error) });
    });
}

async function showUnlocked(callbacks: StartCallbacks) {
  callbacks.onState('unlocked');
  await pause(UNLOCKED_SHOWN_MS);
}
