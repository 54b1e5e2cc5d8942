import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { startRentalRoute } from '@/rental/routes';
import { Analytics, failureDetails } from '@/services/analytics';
import { showAlert } from '@/shell/platform/alert';
import { hideToast, showToast } from '@/shell/toast';

import { noteRentPress } from '../runner/rentPress';
import type { Blocker, RentalDraft } from './rentalDraft.types';
import { requireTerms, requireTutorial, runRentChecks } from './rentChecks';
import { toStartRentalParams } from './toStartRentalParams';
import { type Agreement, useAgreements } from './useAgreements';
import { useCheckServices } from './useCheckServices';
import { useLatestOnceReady } from './useLatestOnceReady';
import { useRentAttempt } from './useRentAttempt';
import { PREPAID_REFUSED } from './validatePayment';

/** The checks that open a page with "I Agree". Once the rider agrees, the next check runs. */
const agreementChecks = { tutorial: requireTutorial, terms: requireTerms };

/** A missing permission, explained in a dialog until the rider dismisses it. */
export type PermissionHelp = Extract<Blocker, { show: 'location help' | 'bluetooth help' }>;

type Options = {
  /** False until the voucher and the last used card are known: the rider pays with them. */
  isReady: boolean;
  openCardSheet: () => void;
  openRateList: () => void;
  onVexoBought: () => void;
};

export type RentChecks = ReturnType<typeof useRentChecks>;

/** Runs the checks behind the "Rent" button. Then shows what blocks the rental, or opens the start screen. */
export function useRentChecks(
  chosen: Omit<RentalDraft, 'hasSeenTutorial' | 'hasAgreedToTerms'>,
  { isReady, openCardSheet, openRateList, onVexoBought }: Options,
) {
  const { t } = useAppTranslation();
  const services = useCheckServices(chosen);
  const loadChoices = useLatestOnceReady(chosen, isReady);
  const agreements = useAgreements(chosen.unit.system_gid ?? '', chosen.unit.id);
  const { agreed, page } = agreements;
  const [permissionHelp, setPermissionHelp] = useState<PermissionHelp>();
  const { submit, isSubmitting, cancel } = useRentAttempt(checkAndRent);

  // While the rider reads the terms, prices may change and the chosen membership may end. The rental must
  // not cost more than was shown at "Rent".
  const { vexoOffer } = page ?? chosen;
  const hasMembershipEnded = !!page?.membershipId && page.membershipId !== chosen.membershipId;

  async function checkAndRent(isStillWanted: () => boolean, agreedTo?: Agreement) {
    if (agreedTo) await agreements.saveAgreement(agreedTo, isStillWanted);
    if (!isStillWanted()) return undefined;
    if (hasMembershipEnded) {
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
      trackFailure(chosen.unit.id, error);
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
    await agreements.clearPendingFlag();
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
        showError(blocker.message, blocker.title, blocker.position);
        return;
      case 'rates':
        closeAgreement();
        // The field with the rates may be scrolled out of sight, so its list opens as well.
        openRateList();
        showError(t('components.rateSelector.selectRateRequired'));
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
        await agreements.openPage({
          agreement: blocker.show,
          membershipId: chosen.membershipId,
          vexoOffer,
        });
    }
  }

  function showError(message: string, title = t('error'), position?: 'bottom') {
    showToast({ type: 'error', topOffset: 75, position, title, message });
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
    agreements.closePage();
  }

  return {
    isBusy: isSubmitting,
    shownAgreement: page?.agreement,
    permissionHelp,
    dismissPermissionHelp: () => setPermissionHelp(undefined),
    handleRent: () => void submit(),
    handleAgree: () => void submit(page?.agreement),
    cancel,
    closeAgreement,
  };
}

function trackFailure(hardware_id: string, error: unknown) {
  void Analytics.track('Rental Completion Error', { hardware_id, ...failureDetails(error) });
}
