import { router } from 'expo-router';

import type { UnlockState, UnlockStep } from '@/catalogue/startRental.types';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { i18n, translate } from '@/localisation';
import { startRentalCheckRoute, type StartRentalParams } from '@/rental/routes';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { useHullCheck } from '@/services/hull-check';
import type { LockOutcome } from '@/services/locks';
import { pause } from '@/services/pause';
import {
  isConflict,
  readStartError,
  type getProcedureClient,
  type Mutations,
} from '@/services/procedures';
import type { Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';
import { storedKeys } from '@/services/storage/storedKeys';
import { findNoAnswerError, createTimeoutError } from '@/services/withTimeout';
import { goHome } from '@/shell/goHome';

import { findPerkId } from './findPerkId';
import { type StartFailure, openBluetoothLock } from './openBluetoothLock';
import { isRiderStillWaiting } from './rentPress';

export type StartState = UnlockState | 'unlocked';

type RentalInput = Omit<Mutations['startRental']['input'], 'phone' | 'token'>;

/** What the steps need from the app. */
export type StartServices = {
  rider: { phone: string; userToken: string };
  client: ReturnType<typeof getProcedureClient>;
  createRental: (input: RentalInput) => Promise<Rental>;
  setRentalCreated: ReturnType<typeof useHullCheck>['setRentalCreated'];
};

export type StartCallbacks = {
  onState: (state: StartState) => void;
  onRental: (rental: Rental) => void;
  /** For locks that are tried several times: an attempt has failed, or the next one begins. */
  onAttempt: (outcome: LockOutcome) => void;
  /** Undefined once the lock has opened after all. */
  onFailure: (failure: StartFailure | undefined) => void;
  /** Nothing is left to do but to call `openNext`, which leaves the screen. */
  onDone: (openNext: () => void) => void;
};

/** One run of the steps, with what they have found out so far. */
type Start = {
  params: StartRentalParams;
  services: StartServices;
  callbacks: StartCallbacks;
  begunAt: number;
  /** Set once the server has created it. */
  rental?: Rental;
  /** Set by the function that `runStartSteps` returns: no further step runs. */
  isStopped: boolean;
  stopLock: () => void;
};

/** The first request waits until the screen has slid in, so that the animation does not stutter. */
const SLIDE_IN_MS = 300;
const PREPARE_MS = 1_000;
const UNLOCKED_SHOWN_MS = 1_500;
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
  const start: Start = { params, services, callbacks, begunAt, isStopped: false, stopLock() {} };
  void runSteps(start);

  return () => {
    start.isStopped = true;
    start.stopLock();
  };
}

async function runSteps(start: Start) {
  await pause(SLIDE_IN_MS);
  for (const step of unlockingProcessOf(start).steps) {
    if (start.isStopped) return;
    start.callbacks.onState(step.state);
    if (!(await stepActions[step.action](start, step))) return;
  }
  if (!start.isStopped) start.callbacks.onDone(() => openNextScreen(start));
}

/** Each resolves with whether the next step may run. */
const stepActions: Record<
  UnlockStep['action'],
  (start: Start, step: UnlockStep) => boolean | Promise<boolean>
> = {
  prepare,
  startRental,
  unlockHardware: unlockByServer,
  connectBluetooth: unlockOverBluetooth,
  unlockHardwareNoke: start => openStepUnlockScreen(start, '/noke/startRental/[id]'),
  unlockHardwareSwing: start => openStepUnlockScreen(start, '/swing/startRental/[id]'),
  complete: showReady,
};

async function prepare(_start: Start, { timeout }: UnlockStep) {
  await pause(timeout || PREPARE_MS);
  return true;
}

async function startRental(start: Start) {
  const { params, services, callbacks } = start;
  const { hardware_id, hardware_product_name: hardwareType } = params;
  trackStarting(params);
  let isSent = false;
  try {
    const perkId = await findPerkId(services.client, params);
    if (start.isStopped) return false;
    if (!isRiderStillWaiting(start.begunAt)) throw createTimeoutError();
    isSent = true;
    start.rental = await services.createRental(rentalInput(params, perkId));
  } catch (error) {
    if (isConflict('startRental', error)) reportOtherStart(start);
    else reportStartError(start, error, isSent);
    return false;
  }
  void Analytics.trackRentalStarted(start.rental.id, hardware_id, hardwareType);
  callbacks.onRental(start.rental);
  return true;
}

function trackStarting(params: StartRentalParams) {
  void Analytics.trackRentalStarting(
    params.hardware_id,
    params.hardware_product_name,
    params,
    params.user_id,
    params.system_id ?? '',
    params.membership_id ?? '',
    params.coupon_id ?? 'unknown',
  );
}

const rentalInput = (params: StartRentalParams, perk_id: string | undefined): RentalInput => ({
  language: i18n.language,
  body: {
    hardware_id: params.hardware_id,
    user_id: params.user_id ?? '',
    latitude: params.latitude,
    longitude: params.longitude,
    unlock_hardware: false,
    retry_pending_charges: true,
    coupon_id: params.coupon_id,
    payment_method_id: params.payment_method_id,
    end_by: params.end_by,
    perk_id,
    rate_id: params.rate_id,
  },
});

function reportStartError({ params, callbacks }: Start, error: unknown, isSent: boolean) {
  const { type, text } = readStartError(error);
  const reason = findNoAnswerError(error) ? failureText(error) : text;
  void Analytics.trackRentalStartError(params.hardware_id, params.hardware_product_name, reason);
  const message = text + purchaseNotice(params);
  callbacks.onFailure({
    message,
    errorType: type,
    mayHaveStarted: isSent && !!findNoAnswerError(error),
  });
}

/** Somebody is starting this unit already. */
function reportOtherStart({ params, callbacks }: Start) {
  const { hardware_id, hardware_product_name: hardware } = params;
  void Analytics.trackRentalStartError(hardware_id, hardware, 'RENTAL_ALREADY_BEING_STARTED');
  const message = translate('alreadyBeingStarted', { hardware }) + purchaseNotice(params);
  callbacks.onFailure({ message });
}

/** Added to a failure's message, or riders would think that the membership was not bought either. */
const purchaseNotice = ({ has_joined }: StartRentalParams) =>
  has_joined ? `\n${translate('themembershiphasbeenpurchased')}` : '';

async function unlockByServer(start: Start) {
  const { params, services, callbacks, rental } = start;
  const { hardware_id, hardware_product_name: hardwareType, latitude, longitude } = params;
  const rental_id = rental?.old_id ?? '';
  const idInEvents = params.hardware_old_id ?? hardware_id;
  void Analytics.trackUnlockingHardware(hardware_id, hardwareType, rental_id);
  try {
    // Unlike Bluetooth, the server would open the unit even if the rider has walked away by now.
    if (!isRiderStillWaiting(start.begunAt)) throw createTimeoutError();
    await services.client.unlockOldHardware.mutate({ rental_id, body: { latitude, longitude } });
  } catch (error) {
    const message = failureText(error);
    void Analytics.track('Hardware Unlock Mutation Error', {
      hardware_id: idInEvents,
      hardware_type: hardwareType,
      rental_gid: rental?.id,
      error: message,
    });
    void Analytics.trackUnlockError(idInEvents, hardwareType, rental?.id, message);
    callbacks.onFailure({
      message: 'Unable to unlock the hardware. The rental was created but unlocking failed.',
    });
    return false;
  }
  void Analytics.trackHardwareUnlocked(idInEvents, hardwareType, rental?.id);
  recordUnlock(start);
  // The unlocking page says what to do when the lock clicks. That is now, so it stays for a moment.
  if (getStartRentalConfig(hardwareType).customUnlockingPage) await showUnlocked(callbacks);
  return true;
}

async function unlockOverBluetooth(start: Start) {
  const { params, services, callbacks, rental } = start;
  await new Promise<void>(onOpen => {
    start.stopLock = openBluetoothLock({
      params,
      handler: params.bleHandler ?? unlockingProcessOf(start).bleHandler ?? 'axa',
      rental,
      rider: services.rider,
      client: services.client,
      onOpen,
      onAttempt: callbacks.onAttempt,
      onFailure: callbacks.onFailure,
    });
  });
  callbacks.onFailure(undefined);
  recordUnlock(start);
  await showUnlocked(callbacks);
  return true;
}

/** Runs before the screen shows "unlocked" for a moment: the rider may leave it during that time. */
function recordUnlock({ params, services, rental }: Start) {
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

/** Nothing in the app reads it: see "Leaving alone" in CONTRIBUTING.md. */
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

/** Hands over to the screen where the rider unlocks step by step. */
function openStepUnlockScreen(
  { params, rental, callbacks }: Start,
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

function openNextScreen({ params, rental }: Start) {
  const { hardware_id, hardware_product_name: hardware_type, user_id } = params;
  void Analytics.track('Rental Process Completed', {
    hardware_type,
    hardware_id,
    user_id,
    rental_id: rental?.id,
  });
  if (getStartRentalConfig(hardware_type).skipsStartCheck) goHome();
  else startRentalCheckRoute.open({ rental_id: rental?.id ?? '', hardware_type });
}

const unlockingProcessOf = ({ params }: Start) =>
  getStartRentalConfig(params.hardware_product_name).unlockingProcess;
