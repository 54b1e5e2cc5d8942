import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { startRentalRoute } from '@/rental/routes';
import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';
import { showAlert } from '@/shell/platform/alert';
import { hideToast, showToast } from '@/shell/toast';

import { noteRentPress } from '../runner/rentPress';
import type { Blocker, RentalDraft } from './rentalDraft.types';
import { requireTerms, requireTutorial, runRentChecks } from './rentChecks';
import { toStartRentalParams } from './toStartRentalParams';
import { useCheckServices } from './useCheckServices';
import { useLatestOnceReady } from './useLatestOnceReady';
import { useRentAttempt } from './useRentAttempt';
import { type Agreement, useStoredAgreements } from './useStoredAgreements';
import { PREPAID_REFUSED } from './validatePayment';

/** The checks that open a page with "I Agree". Once the rider agrees, the next check runs. */
const agreementChecks = { tutorial: requireTutorial, terms: requireTerms };

/** A missing permission, explained in a dialog until the rider dismisses it. */
export type PermissionHelp = Extract<Blocker, { show: 'location help' | 'bluetooth help' }>;

type Options = {
  /** False while the card or the voucher still loads: they decide what the rider pays. */
  isReady: boolean;
  openCardSheet: () => void;
  openRateList: () => void;
  /** The rider holds the vexo membership from now on. */
  onVexoBought: () => void;
};

export type RentChecks = ReturnType<typeof useRentChecks>;

/** Runs the checks behind the "Rent" button, shows what blocks the rental, or opens its start. */
export function useRentChecks(
  chosen: Omit<RentalDraft, 'hasSeenTutorial' | 'hasAgreedToTerms'>,
  { isReady, openCardSheet, openRateList, onVexoBought }: Options,
) {
  const { t } = useAppTranslation();
  const services = useCheckServices(chosen);
  const acceptTerms = useMutation(useProcedures().acceptTerms.mutationOptions());
  const loadChoices = useLatestOnceReady(chosen, isReady);
  /** The page with "I Agree", and the membership and vexo prices shown when "Rent" was pressed. */
  const [agreementPage, setAgreementPage] = useState<
    { agreement: Agreement } & Pick<RentalDraft, 'membershipId' | 'vexoOffer'>
  >();
  // Prices may change while the rider reads the terms: the rider pays what was shown at "Rent".
  const { vexoOffer } = agreementPage ?? chosen;
  const [permissionHelp, setPermissionHelp] = useState<PermissionHelp>();
  const systemGid = chosen.unit.system_gid ?? '';
  const [agreed, setAgreed] = useStoredAgreements(systemGid, chosen.unit.id);
  const pendingFlag = storedKeys.rentalPending(systemGid);
  const { submit, isSubmitting, cancel } = useRentAttempt(checkAndRent);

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
    if (agreementPage?.membershipId && agreementPage.membershipId !== chosen.membershipId) {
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
      trackFailure('Rental Completion Error', error);
      throw error;
    });
    const hasBoughtVexo = draft.hasVexo && !chosen.hasVexo;
    if (hasBoughtVexo) onVexoBought();
    if (!blocker) return openStartScreen(draft, hasBoughtVexo);
    // No start screen will open, so only this toast tells the rider about the purchase.
    if (hasBoughtVexo) showToast({ type: 'success', title: t('themembershiphasbeenpurchased') });
    await showBlocker(blocker);
    return undefined;
  }

  async function openStartScreen(draft: RentalDraft, has_joined: boolean) {
    await finishWrite(pendingFlag.remove(), 'Rental Status Set Error');
    // A toast of this screen, such as "Voucher applied", would cover the start screen.
    hideToast();
    noteRentPress();
    startRentalRoute.open({ ...toStartRentalParams(draft, new Date()), has_joined });
    return 'navigated' as const;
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
        openRateList();
        showToast({
          type: 'error',
          topOffset: 75,
          title: t('error'),
          message: t('components.rateSelector.selectRateRequired'),
        });
        return;
      case 'card sheet':
        openCardSheet();
        return;
      case 'invalid card':
        offerOtherCard(blocker.reason);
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
        setAgreementPage({ agreement: blocker.show, membershipId: chosen.membershipId, vexoOffer });
    }
  }

  function offerOtherCard(reason: string) {
    const buttonText =
      reason === PREPAID_REFUSED ? 'hardware.useDifferentCard' : 'hardware.selectPaymentMethod';
    showAlert(t('hardware.invalidPaymentMethod'), reason, [
      { text: t('cancel'), style: 'cancel' },
      { text: t(buttonText), onPress: openCardSheet },
    ]);
  }

  function closeAgreement() {
    cancel();
    setAgreementPage(undefined);
    void finishWrite(pendingFlag.remove(), 'Rental Status Set Error');
  }

  /** Waits for a write to the phone's storage. A failure is only tracked: the rider can go on. */
  async function finishWrite(write: Promise<void>, failureEvent: FailureEvent) {
    await write.catch((error: unknown) => trackFailure(failureEvent, error));
  }

  function trackFailure(event: FailureEvent, error: unknown) {
    void Analytics.track(event, { hardware_id: chosen.unit.id, ...failureDetails(error) });
  }

  return {
    isBusy: isSubmitting,
    shownAgreement: agreementPage?.agreement,
    permissionHelp,
    dismissPermissionHelp: () => setPermissionHelp(undefined),
    handleRent: () => void submit(),
    handleAgree: () => void submit(agreementPage?.agreement),
    cancel,
    closeAgreement,
  };
}

type FailureEvent =
  | 'Rental Completion Error'
  | 'Rental Status Set Error'
  | 'TOS Agreement Save Error'
  | 'Tutorial Save Error';
