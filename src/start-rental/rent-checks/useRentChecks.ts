import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { changeMembership } from '@/offer';
import { startRentalRoute } from '@/rental/routes';
import { Analytics, failureDetails } from '@/services/analytics';
import { requestBluetoothPermission } from '@/services/locks';
import { ensureRentalPermissions } from '@/services/permissions';
import { position } from '@/services/position';
import { fetchFresh, useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';
import { useBackgroundGeolocation } from '@/services/tracking';
import { withTimeout } from '@/services/withTimeout';
import { useSubmit } from '@/shell/components/useSubmit';
import { showAlert } from '@/shell/platform/alert';
import { hideToast, showToast } from '@/shell/toast';

import { hardwareInput, heldVexoInput } from '../choices/useUnitForRent';
import { isRiderStillWaiting, noteRentPress } from '../runner/rentPress';
import type { CheckServices, RentalDraft } from './rentalDraft.types';
import { type Blocker, requireTerms, requireTutorial, runRentChecks } from './rentChecks';
import { toStartRentalParams } from './toStartRentalParams';
import { useLatestOnceReady } from './useLatestOnceReady';
import { PREPAID_REFUSED } from './validatePayment';

const LONGEST_FIX_MS = 15_000;
const LONGEST_TRACKING_START_MS = 10_000;

/** The checks that open a page with "I Agree". Once the rider agrees, the next check runs. */
const agreementChecks = { tutorial: requireTutorial, terms: requireTerms };
export type Agreement = keyof typeof agreementChecks;

/** A missing permission, explained in a dialog until the rider dismisses it. */
export type PermissionHelp = Extract<Blocker, { show: 'location help' | 'bluetooth help' }>;

type Options = {
  /** False while the card or the voucher still loads: they decide what the rider pays. */
  isReady: boolean;
  openCards: () => void;
  openRates: () => void;
  /** The rider holds the vexo membership from now on. */
  onVexoBought: () => void;
};

export type RentChecks = ReturnType<typeof useRentChecks>;

/** Runs the checks behind the "Rent" button, shows what blocks the rental, or opens its start. */
export function useRentChecks(
  chosen: Omit<RentalDraft, 'hasSeenTutorial' | 'hasAgreedToTerms'>,
  { isReady, openCards, openRates, onVexoBought }: Options,
) {
  const { t } = useAppTranslation();
  const navigation = useNavigation();
  const services = useCheckServices(chosen);
  const acceptTerms = useMutation(useProcedures().acceptTerms.mutationOptions());
  const loadChoices = useLatestOnceReady(chosen, isReady);
  /** The page with "I Agree", and the membership and vexo prices shown when "Rent" was pressed. */
  const [openPage, setOpenPage] = useState<
    { agreement: Agreement } & Pick<RentalDraft, 'membershipId' | 'vexoOffer'>
  >();
  // Prices may change while the rider reads the terms: the rider pays what was shown at "Rent".
  const { vexoOffer } = openPage ?? chosen;
  const [permissionHelp, setPermissionHelp] = useState<PermissionHelp>();
  const systemGid = chosen.unit.system_gid ?? '';
  const [agreed, setAgreed] = useStoredAgreements(systemGid, chosen.unit.id);
  const pendingFlag = storedKeys.rentalPending(systemGid);
  const attempt = useRef<AbortController>(undefined);

  const { submit, isSubmitting } = useSubmit((agreedTo?: Agreement) => {
    const { signal } = (attempt.current = new AbortController());
    const cancelled = new Promise<void>(resolve => {
      signal.addEventListener('abort', () => resolve());
    });
    const pressedAt = Date.now();
    // Without focus the rider has opened another screen, and the rental must not take them from it.
    const isStillWanted = () =>
      !signal.aborted && navigation.isFocused() && isRiderStillWaiting(pressedAt);
    return Promise.race([checkAndRent(isStillWanted, agreedTo), cancelled]);
  });

  const cancel = () => attempt.current?.abort();
  const cancelOnUnmount = useEffectEvent(cancel);
  useEffect(() => () => cancelOnUnmount(), []);

  async function checkAndRent(isStillWanted: () => boolean, agreedTo?: Agreement) {
    if (agreedTo === 'tutorial') {
      await finishWrite(storedKeys.viewedTutorials.add(systemGid), 'Tutorial Save Error');
    }
    if (agreedTo === 'terms') {
      await acceptTerms.mutateAsync({ body: { system_gid: systemGid } });
      if (!isStillWanted()) return undefined;
      await finishWrite(storedKeys.agreedTos.add(systemGid), 'TOS Agreement Save Error');
      setAgreed({ ...agreed, terms: true });
    }
    if (openPage?.membershipId && openPage.membershipId !== chosen.membershipId) {
      // The membership has ended since "Rent" was pressed: the rental would cost more than shown.
      closeAgreement();
      const message = t('youarenotcurrentlysubscribedtothismembership');
      showToast({ type: 'info', topOffset: 75, title: t('membership'), message });
      return undefined;
    }

    const { draft, blocker } = await runRentChecks(
      { ...chosen, vexoOffer, hasSeenTutorial: agreed.tutorial, hasAgreedToTerms: agreed.terms },
      { ...services, isStillWanted, loadChoices },
      agreedTo && agreementChecks[agreedTo],
    ).catch((error: unknown) => {
      void Analytics.track('Rental Completion Error', {
        hardware_id: chosen.unit.id,
        ...failureDetails(error),
      });
      throw error;
    });
    const has_joined = draft.hasVexo && !chosen.hasVexo;
    if (has_joined) {
      onVexoBought();
      // No start screen will open, so only this toast tells the rider about the purchase.
      if (blocker) showToast({ type: 'success', title: t('themembershiphasbeenpurchased') });
    }
    if (blocker) return showBlocker(blocker);

    await finishWrite(pendingFlag.remove(), 'Rental Status Set Error');
    // A toast of this screen, such as "Voucher applied", would cover the start screen.
    hideToast();
    noteRentPress();
    startRentalRoute.open({ ...toStartRentalParams(draft, new Date()), has_joined });
    return 'navigated';
  }

  async function showBlocker(blocker: Blocker) {
    switch (blocker.show) {
      case 'nothing':
        return;
      case 'error':
        showToast({
          type: 'error',
          topOffset: 75,
          position: blocker.position,
          title: blocker.title ?? t('error'),
          message: blocker.message,
        });
        return;
      case 'rates':
        closeAgreement();
        // The field with the rates may be scrolled out of sight, so its list opens as well.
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
      case 'invalid card':
        showAlert(t('hardware.invalidPaymentMethod'), blocker.reason, [
          { text: t('cancel'), style: 'cancel' },
          {
            text: t(
              blocker.reason === PREPAID_REFUSED
                ? 'hardware.useDifferentCard'
                : 'hardware.selectPaymentMethod',
            ),
            onPress: openCards,
          },
        ]);
        return;
      case 'location help':
      case 'bluetooth help':
        setPermissionHelp(blocker);
        return;
      case 'tutorial':
      case 'terms':
        await finishWrite(pendingFlag.write(true), 'Rental Status Set Error');
        // The tutorial counts as seen only now: a rider who closes it early gets it again.
        if (blocker.show === 'terms') setAgreed({ ...agreed, tutorial: true });
        setOpenPage({ agreement: blocker.show, membershipId: chosen.membershipId, vexoOffer });
    }
  }

  /** Waits for a write to the phone's storage. A failure is only tracked: the rider can go on. */
  async function finishWrite(write: Promise<void>, failureEvent: StorageFailureEvent) {
    await write.catch((error: unknown) => {
      void Analytics.track(failureEvent, { hardware_id: chosen.unit.id, ...failureDetails(error) });
    });
  }

  function closeAgreement() {
    cancel();
    setOpenPage(undefined);
    void finishWrite(pendingFlag.remove(), 'Rental Status Set Error');
  }

  return {
    isBusy: isSubmitting,
    openAgreement: openPage?.agreement,
    permissionHelp,
    dismissPermissionHelp: () => setPermissionHelp(undefined),
    handleRent: () => void submit(),
    handleAgree: () => void submit(openPage?.agreement),
    cancel,
    closeAgreement,
  };
}

type StorageFailureEvent =
  | 'Tutorial Save Error'
  | 'TOS Agreement Save Error'
  | 'Rental Status Set Error';

type Agreements = Record<Agreement, boolean>;

/** Whether this system's tutorial and terms were agreed to on this phone. */
function useStoredAgreements(systemGid: string, hardware_id: string) {
  const [agreed, setAgreed] = useState<Agreements>({ tutorial: false, terms: false });

  const trackFailure = useEffectEvent((error: unknown) => {
    void Analytics.track('Hardware Status Check Error', { hardware_id, ...failureDetails(error) });
  });
  useEffect(() => {
    readAgreements(systemGid).then(setAgreed, trackFailure);
  }, [systemGid]);

  return [agreed, setAgreed] as const;
}

async function readAgreements(systemGid: string): Promise<Agreements> {
  const [tutorials, terms] = await Promise.all([
    storedKeys.viewedTutorials.read(),
    storedKeys.agreedTos.read(),
  ]);
  return { tutorial: !!tutorials?.includes(systemGid), terms: !!terms?.includes(systemGid) };
}

function useCheckServices({
  rider,
  system,
  unit,
}: Pick<RentalDraft, 'rider' | 'system' | 'unit'>): Omit<
  CheckServices,
  'isStillWanted' | 'loadChoices'
> {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const { startTracking } = useBackgroundGeolocation();
  const purchase = useMutation(procedures.membershipActions.mutationOptions());
  const customerId = rider.metadata.stripeCustomerId ?? '';

  return {
    allowLocation: ensureRentalPermissions,
    allowBluetooth: requestBluetoothPermission,
    findPosition: () => withTimeout(position.current(), LONGEST_FIX_MS),
    // A rental can start without tracking, which reports its own failures.
    startTracking: () => withTimeout(startTracking(), LONGEST_TRACKING_START_MS).catch(() => {}),
    async isUnitTaken() {
      // Not cached, or the unit's screen would open with this old answer next time.
      const query = procedures.hardware.queryOptions(hardwareInput(unit.id), { gcTime: 0 });
      return !!(await fetchFresh(cache, query)).data?.[0]?.active_rental_id;
    },
    async fetchHeldVexo() {
      const input = heldVexoInput(rider, unit.system_gid ?? '');
      return (await fetchFresh(cache, procedures.userMembership.queryOptions(input))).data?.[0];
    },
    // In a queue: the payment of a start that was cancelled may still be under way.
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
