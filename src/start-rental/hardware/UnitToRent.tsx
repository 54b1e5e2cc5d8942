import { useEffect, useEffectEvent, useState } from 'react';

import { PaymentSheet } from '@/account/payment/PaymentSheet';
import { useAppTranslation } from '@/localisation';
import { GuestPassPromoScreen } from '@/offer';
import { useAuth } from '@/services/auth';
import { settings } from '@/services/settings';
import { useDisableGestures } from '@/shell/back-button';
import { ContentToCome } from '@/shell/NewScreen';
import { showErrorToast } from '@/shell/toast';

import { useCard } from '../choices/useCard';
import { useChoices, type LinkedChoices } from '../choices/useChoices';
import type { UnitForRent } from '../choices/useUnit';
import { useVoucher } from '../choices/useVoucher';
import { StartRentalSteps } from '../panel/StartRentalSteps';
import { RoadGate } from '../road/RoadGate';
import { RoadHelp } from '../road/RoadHelp';
import { useStartRoad } from '../road/useStartRoad';
import { RentalDetailsSheetLayout } from '../sheet/RentalDetailsSheetLayout';
import { useLockKeys } from './useLockKeys';
import { useStartFailure } from './useStartFailure';

type UnitToRentProps = { found: UnitForRent; linked: LinkedChoices };

/** A unit's details and the rider's choices, and what stands between them and the rental. */
export function UnitToRent({ found, linked }: UnitToRentProps) {
  const { unit } = found;
  const { tc } = useAppTranslation();
  const { user: rider } = useAuth();
  const [opened, setOpened] = useState<'rates' | 'promotion'>();

  const choices = useChoices(found, linked);
  const voucher = useVoucher(found.system, linked.voucherId);
  const card = useCard(rider, unit.id, linked);
  const keys = useLockKeys(unit);
  const road = useStartRoad(
    {
      ...found,
      ...choices,
      rider,
      keys,
      voucherId: voucher.voucher?.gid,
      card: card.card,
      usualCard: card.usualCard,
    },
    {
      isReady: voucher.isKnown && card.isKnown,
      openCards: card.openSheet,
      openRates: () => setOpened('rates'),
      onNetworkBought: choices.noteNetworkBought,
    },
  );
  // Both stand in the unit's place, and "Back" leads to it. An iPhone's swipe would leave the unit, too,
  // with all that was chosen.
  useDisableGestures(road.gate !== undefined || opened === 'promotion');

  // Who counts on a voucher wants to know what became of it before paying.
  const stopForVoucher = useEffectEvent(() => {
    if (!voucher.failure) return;
    road.callOff();
    showErrorToast(voucher.failure, tc('rental.toast.error.applyingVoucher'), 'bottom');
  });
  useEffect(() => stopForVoucher(), [voucher.failure]);
  useStartFailure(linked.errorCode, card.card?.label, card.openSheet);

  function buttonTitle() {
    const joins = opened === 'promotion' || choices.membershipId === settings.VEXO_ID;
    return tc(
      joins && choices.isNetworkForSale ? 'rental.start.rentandsuscribe' : 'rental.start.rent',
    );
  }

  function handleButtonPress() {
    if (opened === 'promotion') {
      choices.pickMembership(settings.VEXO_ID, 'silently');
      setOpened(undefined);
    } else {
      card.keepSheetClosed();
      road.handleRent();
    }
  }

  return (
    <>
      {road.gate ? (
        <RoadGate road={road} found={found} />
      ) : (
        <RentalDetailsSheetLayout
          hardware={unit}
          buttonTitle={buttonTitle()}
          onButtonPress={handleButtonPress}
          isLoading={road.isBusy}
        >
          {opened === 'promotion' ? (
            <>
              {/* One press chooses the membership and closes this page. The next would pay for it. */}
              <ContentToCome />
              <GuestPassPromoScreen onBack={() => setOpened(undefined)} />
            </>
          ) : (
            <StartRentalSteps
              found={found}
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
      <PaymentSheet payment={card.payment} onResult={card.handleResult} />
      <RoadHelp help={road.help} onDismiss={road.dismissHelp} unit={unit} rider={rider} />
    </>
  );
}
