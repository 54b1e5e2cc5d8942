import { router } from 'expo-router';

import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import type { UnlockState, UnlockStep } from '@/catalogue/startRental.types';
import { i18n, translate } from '@/localisation';
import { startRentalCheckRoute, type StartRentalParams } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import type { useRentalFlow } from '@/services/damage-report';
import { pause } from '@/services/pause';
import {
  isConflict,
  readStartError,
  type getProcedureClient,
  type Mutations,
} from '@/services/procedures';
import type { Rental } from '@/services/records';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import { findPerk } from './findPerk';
import { type StartFailure, unlockByPhone } from './unlockByPhone';

export type StartState = UnlockState | 'unlocked';

/** What a start needs from the app. */
export type StartServices = {
  rider: { phone: string; userToken: string };
  client: ReturnType<typeof getProcedureClient>;
  createRental: (
    input: Omit<Mutations['startRental']['input'], 'phone' | 'token'>,
  ) => Promise<Rental>;
  setRentalCreated: ReturnType<typeof useRentalFlow>['setRentalCreated'];
};

export type StartScreen = {
  onState: (state: StartState) => void;
  onRental: (rental: Rental) => void;
  /** Nothing: the lock has opened after all. */
  onFailure: (failure: StartFailure | undefined) => void;
};

/** The request does not compete with the screen that slides in. */
const OPENING_MS = 300;
const PREPARE_MS = 1_000;
const UNLOCKED_SHOWN_MS = 1_500;
const READY_SHOWN_MS = 1_000;
const CONFLICT_SHOWN_MS = 3_000;

/**
 * Starts a rental: walks the steps that the catalogue names for the hardware, each of them once,
 * and leads on. A step that fails ends the walk. Nothing more is done after `stop`.
 */
export function runStart(
  params: StartRentalParams,
  { rider, client, createRental, setRentalCreated }: StartServices,
  screen: StartScreen,
) {
  const { hardware_id, hardware_product_name: hardwareType, latitude, longitude } = params;
  const { unlockingProcess, nothingToCheck } = getStartRentalConfig(hardwareType);
  const hardwareIdInEvents = params.hardware_old_id ?? hardware_id;
  let rental: Rental | undefined;
  let isStopped = false;
  let stopLock = () => {};

  /** Each says whether the walk goes on. */
  const actions: Record<UnlockStep['action'], (step: UnlockStep) => Promise<boolean>> = {
    async prepare({ timeout }) {
      await pause(timeout || PREPARE_MS);
      return true;
    },
    startRental,
    unlockHardware: unlockByServer,
    connectBluetooth,
    unlockHardwareNoke: async () => openUnlockScreen('/noke/startRental/[id]'),
    unlockHardwareSwing: async () => openUnlockScreen('/swing/startRental/[id]'),
    async complete() {
      if (unlockingProcess.type === 'bluetooth') await pause(READY_SHOWN_MS);
      return true;
    },
  };

  async function walk() {
    await pause(OPENING_MS);
    for (const step of unlockingProcess.steps) {
      if (isStopped) return;
      screen.onState(step.state);
      if (!(await actions[step.action](step))) return;
    }
    if (!isStopped) await leadOn();
  }

  async function startRental() {
    void Analytics.trackRentalStarting(
      hardware_id,
      hardwareType,
      params,
      params.user_id,
      params.system_id ?? '',
      params.membership_id,
      params.coupon_id ?? 'unknown',
    );
    try {
      const perk_id = await findPerk(client, params);
      if (isStopped) return false;
      rental = await createRental({
        language: i18n.language,
        body: {
          hardware_id,
          user_id: params.user_id ?? '',
          latitude,
          longitude,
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
      await failToStart(error);
      return false;
    }
    void Analytics.trackRentalStarted(rental.id, hardware_id, hardwareType);
    screen.onRental(rental);
    return true;
  }

  async function failToStart(error: unknown) {
    if (!isConflict('startRental', error)) {
      const { type, text } = readStartError(error);
      void Analytics.trackRentalStartError(hardware_id, hardwareType, text);
      screen.onFailure({ message: text, errorType: type });
      return;
    }
    void Analytics.trackRentalStartError(hardware_id, hardwareType, 'RENTAL_ALREADY_BEING_STARTED');
    showToast({
      type: 'error',
      position: 'top',
      topOffset: 75,
      title: translate('failedToStart'),
      message: translate('alreadyBeingStarted', { hardware: hardwareType }),
    });
    await pause(CONFLICT_SHOWN_MS);
    if (!isStopped) goHome('/scan');
  }

  async function unlockByServer() {
    void Analytics.trackUnlockingHardware(hardware_id, hardwareType, rental?.old_id ?? '');
    try {
      await client.unlockOldHardware.mutate({
        rental_id: rental?.old_id ?? '',
        body: { latitude, longitude },
      });
    } catch (error) {
      const message = failureText(error);
      void Analytics.track('Hardware Unlock Mutation Error', {
        hardware_id: hardwareIdInEvents,
        hardware_type: hardwareType,
        rental_gid: rental?.id,
        error: message,
      });
      void Analytics.trackUnlockError(hardwareIdInEvents, hardwareType, rental?.id, message);
      screen.onFailure({
        message: 'Unable to unlock the hardware. The rental was created but unlocking failed.',
      });
      return false;
    }
    void Analytics.trackHardwareUnlocked(hardwareIdInEvents, hardwareType, rental?.id);
    return true;
  }

  async function connectBluetooth() {
    await new Promise<void>(onOpen => {
      stopLock = unlockByPhone({
        params,
        handler: params.bleHandler ?? unlockingProcess.bleHandler ?? 'axa',
        rental,
        rider,
        client,
        onOpen,
        onFailure: screen.onFailure,
      });
    });
    screen.onFailure(undefined);
    screen.onState('unlocked');
    await pause(UNLOCKED_SHOWN_MS);
    return true;
  }

  /** There the rider unlocks step by step. */
  function openUnlockScreen(pathname: '/noke/startRental/[id]' | '/swing/startRental/[id]') {
    if (!isStopped) {
      router.replace({ pathname, params: { id: hardware_id, rentalIdPhoto: rental?.id } });
    }
    return false;
  }

  async function leadOn() {
    void Analytics.track('Rental Process Completed', {
      hardware_type: hardwareType,
      hardware_id,
      user_id: params.user_id,
      rental_id: rental?.id,
    });
    await setRentalCreated({
      rentalId: String(rental?.old_id ?? ''),
      rentalGid: rental?.id ?? '',
      hardwareProductName: hardwareType,
      hardwareId: hardware_id,
      userId: params.user_id ?? '',
      systemId: params.system_id ?? '',
      hardwareNumber: params.hardware_old_id ?? '',
    });
    if (nothingToCheck) goHome();
    else startRentalCheckRoute.open({ rental_id: rental?.id ?? '', hardware_type: hardwareType });
  }

  void walk();

  return () => {
    isStopped = true;
    stopLock();
  };
}
