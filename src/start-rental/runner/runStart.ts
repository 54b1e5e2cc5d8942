import { router } from 'expo-router';

import type { UnlockState, UnlockStep } from '@/catalogue/startRental.types';
import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import { i18n, translate } from '@/localisation';
import { startRentalCheckRoute, type StartRentalParams } from '@/rental/routes';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { useHullCheck } from '@/services/hull-check';
import { noAnswerIn, tookTooLong } from '@/services/inTime';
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
import { goHome } from '@/shell/goHome';

import { findPerk } from './findPerk';
import { isStillWaiting } from './rentPress';
import { type StartFailure, unlockByPhone } from './unlockByPhone';

export type StartState = UnlockState | 'unlocked';

/** What a start needs from the app. */
export type StartServices = {
  rider: { phone: string; userToken: string };
  client: ReturnType<typeof getProcedureClient>;
  createRental: (
    input: Omit<Mutations['startRental']['input'], 'phone' | 'token'>,
  ) => Promise<Rental>;
  setRentalCreated: ReturnType<typeof useHullCheck>['setRentalCreated'];
};

export type StartScreen = {
  onState: (state: StartState) => void;
  onRental: (rental: Rental) => void;
  /** How it goes with a lock that is tried several times. */
  onAttempt: (outcome: LockOutcome) => void;
  /** Nothing: the lock has opened after all. */
  onFailure: (failure: StartFailure | undefined) => void;
  /** `leadOn` opens what follows, and is for the screen to call. */
  onDone: (leadOn: () => void) => void;
};

/** A start that is under way. */
type Start = {
  params: StartRentalParams;
  services: StartServices;
  screen: StartScreen;
  begunAt: number;
  /** From the step on that creates it. */
  rental?: Rental;
  /** The screen has gone: nothing more is done. */
  isStopped: boolean;
  stopLock: () => void;
};

/** The request does not compete with the screen that slides in. */
const OPENING_MS = 300;
const PREPARE_MS = 1_000;
const UNLOCKED_SHOWN_MS = 1_500;
const READY_SHOWN_MS = 1_000;

/**
 * Starts a rental: walks the steps that the catalogue names for the hardware, each of them once.
 * A step that fails ends the walk. Returns how to stop.
 */
export function runStart(params: StartRentalParams, services: StartServices, screen: StartScreen) {
  const begunAt = Date.now();
  const start: Start = { params, services, screen, begunAt, isStopped: false, stopLock() {} };
  void walk(start);

  return () => {
    start.isStopped = true;
    start.stopLock();
  };
}

async function walk(start: Start) {
  await pause(OPENING_MS);
  for (const step of unlockingProcessOf(start).steps) {
    if (start.isStopped) return;
    start.screen.onState(step.state);
    if (!(await actions[step.action](start, step))) return;
  }
  if (!start.isStopped) start.screen.onDone(() => leadOn(start));
}

/** Each says whether the walk goes on. */
const actions: Record<
  UnlockStep['action'],
  (start: Start, step: UnlockStep) => boolean | Promise<boolean>
> = {
  prepare,
  startRental,
  unlockHardware: unlockByServer,
  connectBluetooth: unlockOverBluetooth,
  unlockHardwareNoke: start => openUnlockScreen(start, '/noke/startRental/[id]'),
  unlockHardwareSwing: start => openUnlockScreen(start, '/swing/startRental/[id]'),
  complete,
};

async function prepare(_start: Start, { timeout }: UnlockStep) {
  await pause(timeout || PREPARE_MS);
  return true;
}

async function startRental(start: Start) {
  const { params, services, screen } = start;
  const { hardware_id, hardware_product_name: hardwareType } = params;
  void Analytics.trackRentalStarting(
    hardware_id,
    hardwareType,
    params,
    params.user_id,
    params.system_id ?? '',
    params.membership_id ?? '',
    params.coupon_id ?? 'unknown',
  );
  let isSent = false;
  try {
    const perk_id = await findPerk(services.client, params);
    if (start.isStopped) return false;
    if (!isStillWaiting(start.begunAt)) throw tookTooLong();
    isSent = true;
    start.rental = await services.createRental({
      language: i18n.language,
      body: {
        hardware_id,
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
  } catch (error) {
    if (isConflict('startRental', error)) tellOfOtherStart(start);
    else tellWhyNotStarted(start, error, isSent);
    return false;
  }
  void Analytics.trackRentalStarted(start.rental.id, hardware_id, hardwareType);
  screen.onRental(start.rental);
  return true;
}

function tellWhyNotStarted({ params, screen }: Start, error: unknown, isSent: boolean) {
  const { type, text } = readStartError(error);
  const reason = noAnswerIn(error) ? failureText(error) : text;
  void Analytics.trackRentalStartError(params.hardware_id, params.hardware_product_name, reason);
  const message = text + boughtBefore(params);
  screen.onFailure({ message, errorType: type, mayRun: isSent && !!noAnswerIn(error) });
}

/** Somebody is starting this unit already. */
function tellOfOtherStart({ params, screen }: Start) {
  const { hardware_id, hardware_product_name: hardware } = params;
  void Analytics.trackRentalStartError(hardware_id, hardware, 'RENTAL_ALREADY_BEING_STARTED');
  const message = translate('alreadyBeingStarted', { hardware }) + boughtBefore(params);
  screen.onFailure({ message });
}

/** Who has just paid for a membership must not think that all of it has failed. */
const boughtBefore = ({ has_joined }: StartRentalParams) =>
  has_joined ? `\n${translate('themembershiphasbeenpurchased')}` : '';

async function unlockByServer(start: Start) {
  const { params, services, screen, rental } = start;
  const { hardware_id, hardware_product_name: hardwareType, latitude, longitude } = params;
  const rental_id = rental?.old_id ?? '';
  const idInEvents = params.hardware_old_id ?? hardware_id;
  void Analytics.trackUnlockingHardware(hardware_id, hardwareType, rental_id);
  try {
    // Over Bluetooth a unit opens only beside its rider. The server opens it wherever they are.
    if (!isStillWaiting(start.begunAt)) throw tookTooLong();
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
    screen.onFailure({
      message: 'Unable to unlock the hardware. The rental was created but unlocking failed.',
    });
    return false;
  }
  void Analytics.trackHardwareUnlocked(idInEvents, hardwareType, rental?.id);
  noteOpen(start);
  // Its page tells what to do when the lock clicks, which is now.
  if (getStartRentalConfig(hardwareType).customUnlockingPage) await showUnlocked(screen);
  return true;
}

async function unlockOverBluetooth(start: Start) {
  const { params, services, screen, rental } = start;
  await new Promise<void>(onOpen => {
    start.stopLock = unlockByPhone({
      params,
      handler: params.bleHandler ?? unlockingProcessOf(start).bleHandler ?? 'axa',
      rental,
      rider: services.rider,
      client: services.client,
      onOpen,
      onAttempt: screen.onAttempt,
      onFailure: screen.onFailure,
    });
  });
  screen.onFailure(undefined);
  noteOpen(start);
  await showUnlocked(screen);
  return true;
}

/** At once: the rider may come back to the home, not to this screen. */
function noteOpen({ params, services, rental }: Start) {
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
  keepLatest(params, rental.id);
}

/** Nothing in the app reads it. */
function keepLatest(params: StartRentalParams, rental_id: string) {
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

async function showUnlocked(screen: StartScreen) {
  screen.onState('unlocked');
  await pause(UNLOCKED_SHOWN_MS);
}

/** There the rider unlocks step by step. */
function openUnlockScreen(
  { params, rental, screen }: Start,
  pathname: '/noke/startRental/[id]' | '/swing/startRental/[id]',
) {
  screen.onDone(() =>
    router.replace({ pathname, params: { id: params.hardware_id, rentalIdPhoto: rental?.id } }),
  );
  return false;
}

async function complete() {
  await pause(READY_SHOWN_MS);
  return true;
}

function leadOn({ params, rental }: Start) {
  const { hardware_id, hardware_product_name: hardware_type, user_id } = params;
  void Analytics.track('Rental Process Completed', {
    hardware_type,
    hardware_id,
    user_id,
    rental_id: rental?.id,
  });
  if (getStartRentalConfig(hardware_type).nothingToCheck) goHome();
  else startRentalCheckRoute.open({ rental_id: rental?.id ?? '', hardware_type });
}

const unlockingProcessOf = ({ params }: Start) =>
  getStartRentalConfig(params.hardware_product_name).unlockingProcess;
