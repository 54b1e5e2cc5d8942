import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { changeMembership } from '@/offer';
import { startRentalRoute } from '@/rental/routes';
import { Analytics, failureDetails } from '@/services/analytics';
import { inTime } from '@/services/inTime';
import { requestBluetoothPermission } from '@/services/locks';
import { ensureRentalPermissions } from '@/services/permissions';
import { position } from '@/services/position';
import { fetchFresh, useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';
import { useBackgroundGeolocation } from '@/services/tracking';
import { useSubmit } from '@/shell/components/useSubmit';
import { showAlert } from '@/shell/platform/alert';
import { hideToast, showToast } from '@/shell/toast';

import { heldNetworkInput, unitInput } from '../choices/useUnit';
import { isStillWaiting, noteRentPress } from '../runner/rentPress';
import { startParams } from './startParams';
import { type Stop, termsAreAgreed, tutorialIsSeen, walk } from './startRoad';
import type { Surroundings, Trip } from './trip';
import { useOnceReady } from './useOnceReady';
import { PREPAID } from './validatePayment';

const LONGEST_FIX_MS = 15_000;
const LONGEST_TRACKING_START_MS = 10_000;

/** Where the road goes on only after the rider has agreed. */
const gates = { tutorial: tutorialIsSeen, terms: termsAreAgreed };
export type Gate = keyof typeof gates;

/** What stays before the rider until it is dismissed. */
export type Help = Extract<Stop, { show: 'location help' | 'bluetooth help' }>;

type Options = {
  /** False while something still loads that decides what the rider pays. */
  isReady: boolean;
  openCards: () => void;
  openRates: () => void;
  /** The rider holds the network's membership from now on. */
  onNetworkBought: () => void;
};

export type StartRoad = ReturnType<typeof useStartRoad>;

/** Takes the rider from the unit's screen to the start of the rental, and tells what is missing. */
export function useStartRoad(
  chosen: Omit<Trip, 'hasSeenTutorial' | 'hasAgreedToTerms'>,
  { isReady, openCards, openRates, onNetworkBought }: Options,
) {
  const { t } = useAppTranslation();
  const navigation = useNavigation();
  const surroundings = useSurroundings(chosen);
  const acceptTerms = useMutation(useProcedures().acceptTerms.mutationOptions());
  const loadChoices = useOnceReady(chosen, isReady);
  /** With what the rider saw at "Rent": the chosen membership, and the network's with its prices. */
  const [gate, setGate] = useState<{ at: Gate } & Pick<Trip, 'membershipId' | 'network'>>();
  // Its prices may change while the rider reads the terms. What was shown is paid.
  const { network } = gate ?? chosen;
  const [help, setHelp] = useState<Help>();
  const systemGid = chosen.unit.system_gid ?? '';
  const [passed, setPassed] = usePassedGates(systemGid, chosen.unit.id);
  const mark = storedKeys.rentalPending(systemGid);
  const journey = useRef<AbortController>(undefined);

  const { submit, isSubmitting } = useSubmit((agreedTo?: Gate) => {
    const { signal } = (journey.current = new AbortController());
    const calledOff = new Promise<void>(resolve => {
      signal.addEventListener('abort', () => resolve());
    });
    const pressedAt = Date.now();
    // Who has gone on to another screen meanwhile is not called away from it either.
    const isWanted = () => !signal.aborted && navigation.isFocused() && isStillWaiting(pressedAt);
    return Promise.race([travel(isWanted, agreedTo), calledOff]);
  });

  const callOff = () => journey.current?.abort();
  const callOffAtEnd = useEffectEvent(callOff);
  useEffect(() => () => callOffAtEnd(), []);

  async function travel(isWanted: () => boolean, agreedTo?: Gate) {
    if (agreedTo === 'tutorial') {
      await noted(storedKeys.viewedTutorials.add(systemGid), 'Tutorial Save Error');
    }
    if (agreedTo === 'terms') {
      await acceptTerms.mutateAsync({ body: { system_gid: systemGid } });
      if (!isWanted()) return undefined;
      await noted(storedKeys.agreedTos.add(systemGid), 'TOS Agreement Save Error');
      setPassed({ ...passed, terms: true });
    }
    if (gate?.membershipId && gate.membershipId !== chosen.membershipId) {
      // It has ended meanwhile, and the rental costs more than the rider has seen.
      closeGate();
      const message = t('youarenotcurrentlysubscribedtothismembership');
      showToast({ type: 'info', topOffset: 75, title: t('membership'), message });
      return undefined;
    }

    const { trip: found, stop } = await walk(
      { ...chosen, network, hasSeenTutorial: passed.tutorial, hasAgreedToTerms: passed.terms },
      { ...surroundings, isWanted, loadChoices },
      agreedTo && gates[agreedTo],
    ).catch((error: unknown) => {
      void Analytics.track('Rental Completion Error', {
        hardware_id: chosen.unit.id,
        ...failureDetails(error),
      });
      throw error;
    });
    const has_joined = found.holdsNetwork && !chosen.holdsNetwork;
    if (has_joined) {
      onNetworkBought();
      // Nothing else will tell who has left while it was being paid.
      if (stop) showToast({ type: 'success', title: t('themembershiphasbeenpurchased') });
    }
    if (stop) return showStop(stop);

    await noted(mark.remove(), 'Rental Status Set Error');
    // What was told here, such as that a voucher counts, would come over the start.
    hideToast();
    noteRentPress();
    startRentalRoute.open({ ...startParams(found, new Date()), has_joined });
    return 'left';
  }

  async function showStop(stop: Stop) {
    switch (stop.show) {
      case 'nothing':
        return;
      case 'error':
        showToast({
          type: 'error',
          topOffset: 75,
          position: stop.position,
          title: stop.title ?? t('error'),
          message: stop.message,
        });
        return;
      case 'rates':
        closeGate();
        // The field may be out of sight.
        openRates();
        showToast({
          type: 'error',
          topOffset: 75,
          title: t('error'),
          message: t('components.rateSelector.selectRateRequired'),
        });
        return;
      case 'card sheet':
        openCards();
        return;
      case 'card trouble':
        showAlert(t('hardware.invalidPaymentMethod'), stop.reason, [
          { text: t('cancel'), style: 'cancel' },
          {
            text: t(
              stop.reason === PREPAID
                ? 'hardware.useDifferentCard'
                : 'hardware.selectPaymentMethod',
            ),
            onPress: openCards,
          },
        ]);
        return;
      case 'location help':
      case 'bluetooth help':
        setHelp(stop);
        return;
      case 'tutorial':
      case 'terms':
        await noted(mark.write(true), 'Rental Status Set Error');
        // Who closes the tutorial instead of getting past it is shown it again.
        if (stop.show === 'terms') setPassed({ ...passed, tutorial: true });
        setGate({ at: stop.show, membershipId: chosen.membershipId, network });
    }
  }

  /** A phone that cannot store something is no reason to hold up its rider. */
  async function noted(storing: Promise<void>, failure: StorageFailure) {
    await storing.catch((error: unknown) => {
      void Analytics.track(failure, { hardware_id: chosen.unit.id, ...failureDetails(error) });
    });
  }

  function closeGate() {
    callOff();
    setGate(undefined);
    void noted(mark.remove(), 'Rental Status Set Error');
  }

  return {
    isBusy: isSubmitting,
    gate: gate?.at,
    help,
    dismissHelp: () => setHelp(undefined),
    handleRent: () => void submit(),
    handleAgree: () => void submit(gate?.at),
    callOff,
    closeGate,
  };
}

type StorageFailure =
  | 'Tutorial Save Error'
  | 'TOS Agreement Save Error'
  | 'Rental Status Set Error';

type PassedGates = Record<Gate, boolean>;

/** What this phone's riders have seen and agreed to in a system. */
function usePassedGates(systemGid: string, hardware_id: string) {
  const [passed, setPassed] = useState<PassedGates>({ tutorial: false, terms: false });

  const noteFailure = useEffectEvent((error: unknown) => {
    void Analytics.track('Hardware Status Check Error', { hardware_id, ...failureDetails(error) });
  });
  useEffect(() => {
    readPassedGates(systemGid).then(setPassed, noteFailure);
  }, [systemGid]);

  return [passed, setPassed] as const;
}

async function readPassedGates(systemGid: string): Promise<PassedGates> {
  const [tutorials, terms] = await Promise.all([
    storedKeys.viewedTutorials.read(),
    storedKeys.agreedTos.read(),
  ]);
  return { tutorial: !!tutorials?.includes(systemGid), terms: !!terms?.includes(systemGid) };
}

function useSurroundings({
  rider,
  system,
  unit,
}: Pick<Trip, 'rider' | 'system' | 'unit'>): Omit<Surroundings, 'isWanted' | 'loadChoices'> {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const { startTracking } = useBackgroundGeolocation();
  const purchase = useMutation(procedures.membershipActions.mutationOptions());
  const customerId = rider.metadata.stripeCustomerId ?? '';

  return {
    allowLocation: ensureRentalPermissions,
    allowBluetooth: requestBluetoothPermission,
    findPosition: () => inTime(position.current(), LONGEST_FIX_MS),
    // It reports its own failures, and a rental starts without it.
    startTracking: () => inTime(startTracking(), LONGEST_TRACKING_START_MS).catch(() => {}),
    async isUnitTaken() {
      // As on the unit's screen, which must not open with an old answer next time.
      const query = procedures.hardware.queryOptions(unitInput(unit.id), { gcTime: 0 });
      return !!(await fetchFresh(cache, query)).data?.[0]?.active_rental_id;
    },
    async fetchHeldNetwork() {
      const input = heldNetworkInput(rider, unit.system_gid ?? '');
      return (await fetchFresh(cache, procedures.userMembership.queryOptions(input))).data?.[0];
    },
    // A start that follows one that was called off waits for its payment.
    buyMembership: body =>
      changeMembership(body.membership_id, () => purchase.mutateAsync({ body })),
    async fetchCards() {
      if (!customerId) return [];
      return (
        (await fetchFresh(cache, procedures.stripeCards.queryOptions({ customerId }))).data ?? []
      );
    },
    fetchTerms: () =>
      fetchFresh(cache, procedures.systemTos.queryOptions({ system_id: system.id ?? '' })),
  };
}
