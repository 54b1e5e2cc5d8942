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

type UnitToRentProps = { unitForRent: UnitForRent; linked: LinkedChoices };

/** A unit that is free: its details, the rider's choices, and the "Rent" button with its checks. */
export function UnitToRent({ unitForRent, linked }: UnitToRentProps) {
  const { unit } = unitForRent;
  const { tc } = useAppTranslation();
  const { user: rider } = useAuth();
  const [opened, setOpened] = useState<'rates' | 'promotion'>();

  const choices = useRentalChoices(unitForRent, linked);
  const voucher = useVoucherChoice(unitForRent.system, linked.voucherId);
  const card = useCardChoice(rider, unit.id, linked);
  const keys = useLockKeys(unit);
  const rentChecks = useRentChecks(
    {
      ...unitForRent,
      ...choices,
      rider,
      keys,
      voucherId: voucher.voucher?.gid,
      card: card.card,
      findDefaultCard: card.findDefaultCard,
    },
    {
      isReady: voucher.isSettled && card.isSettled,
      openCards: card.openCardSheet,
      openRates: () => setOpened('rates'),
      onVexoBought: choices.handleVexoBought,
    },
  );
  // These pages belong to the unit's own route. An iPhone's back swipe would leave that route, and lose
  // what the rider has chosen.
  useDisableGestures(rentChecks.openAgreement !== undefined || opened === 'promotion');

  // A voucher that fails cancels the start, so that the rider knows before paying.
  const reportVoucherFailure = useEffectEvent(() => {
    if (!voucher.failure) return;
    rentChecks.cancel();
    showErrorToast(voucher.failure, tc('rental.toast.error.applyingVoucher'), 'bottom');
  });
  useEffect(() => reportVoucherFailure(), [voucher.failure]);
  useLinkedErrorToast(linked.errorCode, card.card?.label, card.openCardSheet);

  function buttonTitle() {
    const usesVexo = opened === 'promotion' || choices.membershipId === settings.VEXO_ID;
    return tc(
      usesVexo && choices.canBuyVexo ? 'rental.start.rentandsuscribe' : 'rental.start.rent',
    );
  }

  function handleButtonPress() {
    if (opened === 'promotion') {
      choices.pickMembership(settings.VEXO_ID, { isSilent: true });
      setOpened(undefined);
    } else {
      card.cancelOpeningSheet();
      rentChecks.handleRent();
    }
  }

  return (
    <>
      {rentChecks.openAgreement ? (
        <AgreementPage rentChecks={rentChecks} unitForRent={unitForRent} />
      ) : (
        <RentalDetailsSheetLayout
          hardware={unit}
          buttonTitle={buttonTitle()}
          onButtonPress={handleButtonPress}
          isLoading={rentChecks.isBusy}
        >
          {opened === 'promotion' ? (
            <>
              {/* Guards against a double tap: the first tap selects vexo, a second one would buy it. */}
              <GuardNextContent />
              <GuestPassPromoScreen onBack={() => setOpened(undefined)} />
            </>
          ) : (
            <StartRentalSteps
              unitForRent={unitForRent}
              choices={choices}
              voucher={voucher}
              card={card}
              isRateListOpen={opened === 'rates'}
              onRateListOpenChange={isOpen => setOpened(isOpen ? 'rates' : undefined)}
              onVexoLearnMore={() => setOpened('promotion')}
            />
          )}
        </RentalDetailsSheetLayout>
      )}
      <PaymentSheet payment={card.payment} onResult={card.handleSheetResult} />
      <PermissionHelpModals
        help={rentChecks.permissionHelp}
        onDismiss={rentChecks.dismissPermissionHelp}
        unit={unit}
        rider={rider}
      />
    </>
  );
}
