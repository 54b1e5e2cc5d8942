import { useEffect, useEffectEvent, useState } from 'react';

import { PaymentSheet } from '@/account/payment/PaymentSheet';
import { useAppTranslation } from '@/localisation';
import { GuestPassPromoScreen } from '@/offer';
import { useAuth } from '@/services/auth';
import { settings } from '@/services/settings';
import { useDisableGestures } from '@/shell/back-button';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { showErrorToast } from '@/shell/toast';

import { useCardChoice } from '../choices/useCardChoice';
import { useRentalChoices, type LinkedChoices } from '../choices/useRentalChoices';
import type { UnitForRent } from '../choices/useUnitForRent';
import { useVoucherChoice } from '../choices/useVoucherChoice';
import { StartRentalSteps } from '../panel/StartRentalSteps';
import { AgreementPage } from '../rent-checks/AgreementPage';
import { PermissionHelpModals } from '../rent-checks/PermissionHelpModals';
import { useRentChecks } from '../rent-checks/useRentChecks';
import { RentalDetailsSheetLayout } from '../sheet/RentalDetailsSheetLayout';
import { useLinkedErrorToast } from './useLinkedErrorToast';
import { useLockKeys } from './useLockKeys';

type UnitToRentProps = { unitForRent: UnitForRent; linkedChoices: LinkedChoices };

/** A unit that is free: its details, the rider's choices, and the "Rent" button with its checks. */
export function UnitToRent({ unitForRent, linkedChoices }: UnitToRentProps) {
  const { unit } = unitForRent;
  const { tc } = useAppTranslation();
  const { user: rider } = useAuth();
  const [openView, setOpenView] = useState<'rate list' | 'vexo promotion'>();
  const isPromotionOpen = openView === 'vexo promotion';

  const choices = useRentalChoices(unitForRent, linkedChoices);
  const voucherChoice = useVoucherChoice(unitForRent.system, linkedChoices.voucherId);
  const cardChoice = useCardChoice(rider, unit.id, linkedChoices.cardId);
  const lockKeys = useLockKeys(unit);
  const rentChecks = useRentChecks(
    {
      ...unitForRent,
      ...choices,
      rider,
      lockKeys,
      voucherId: voucherChoice.voucher?.gid,
      card: cardChoice.card,
      findDefaultCard: cardChoice.findDefaultCard,
    },
    {
      isReady: voucherChoice.isSettled && cardChoice.isSettled,
      openCardSheet: cardChoice.openCardSheet,
      openRateList: () => setOpenView('rate list'),
      onVexoBought: choices.handleVexoBought,
    },
  );
  // The agreements and the promotion are no routes of their own: an iPhone's back swipe would leave the
  // whole screen, and lose what the rider has chosen.
  useDisableGestures(rentChecks.shownAgreement !== undefined || isPromotionOpen);

  // A voucher that fails cancels the start, so that the rider knows before paying.
  const reportVoucherFailure = useEffectEvent(() => {
    if (!voucherChoice.failure) return;
    rentChecks.cancel();
    showErrorToast(voucherChoice.failure, tc('rental.toast.error.applyingVoucher'), 'bottom');
  });
  useEffect(() => reportVoucherFailure(), [voucherChoice.failure]);
  useLinkedErrorToast(linkedChoices.errorCode, cardChoice.card?.label, cardChoice.openCardSheet);

  const buysVexo =
    choices.canBuyVexo && (isPromotionOpen || choices.membershipId === settings.VEXO_ID);

  function rent() {
    cardChoice.cancelOpeningSheet();
    rentChecks.handleRent();
  }

  function acceptPromotion() {
    choices.pickMembership(settings.VEXO_ID, { isSilent: true });
    setOpenView(undefined);
  }

  return (
    <>
      {/* "Rent" takes the place of "I Disagree": a double tap would open the terms again. */}
      {rentChecks.shownAgreement && <GuardNextContent />}
      {rentChecks.shownAgreement ? (
        <AgreementPage rentChecks={rentChecks} unitForRent={unitForRent} />
      ) : (
        <RentalDetailsSheetLayout
          hardware={unit}
          buttonTitle={tc(buysVexo ? 'rental.start.rentandsuscribe' : 'rental.start.rent')}
          onButtonPress={isPromotionOpen ? acceptPromotion : rent}
          isLoading={rentChecks.isBusy}
        >
          {isPromotionOpen ? (
            <>
              {/* Guards against a double tap: the first tap selects vexo, a second one would buy it. */}
              <GuardNextContent />
              <GuestPassPromoScreen onBack={() => setOpenView(undefined)} />
            </>
          ) : (
            <StartRentalSteps
              unitForRent={unitForRent}
              choices={choices}
              voucherChoice={voucherChoice}
              cardChoice={cardChoice}
              isRateListOpen={openView === 'rate list'}
              onRateListOpenChange={isOpen => setOpenView(isOpen ? 'rate list' : undefined)}
              onVexoLearnMore={() => setOpenView('vexo promotion')}
            />
          )}
        </RentalDetailsSheetLayout>
      )}
      <PaymentSheet payment={cardChoice.payment} onResult={cardChoice.handleSheetResult} />
      <PermissionHelpModals
        help={rentChecks.permissionHelp}
        onDismiss={rentChecks.dismissPermissionHelp}
        unit={unit}
        rider={rider}
      />
    </>
  );
}
